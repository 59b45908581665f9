import type { Member, Person, Plan } from './types';

/** What the operator's office changes while the app is closed, or goes on with its copy. */
export interface OfficeChange extends Partial<Pick<Member, 'code' | 'cancelledOn' | 'hasCard'>> {
  person?: Partial<Person>;
  plan?: Partial<Omit<Plan, 'members'>>;
  /** Takes this person off the plan, as if they had never been on it. */
  isGone?: boolean;
}

export function changeMember(member: Member, { person, plan, isGone, ...own }: OfficeChange): void {
  if (own.code && own.code !== member.code) member.formerCodes = [...(member.formerCodes ?? []), member.code];
  Object.assign(member, own);
  Object.assign(member.person, person);
  Object.assign(member.plan, plan);
  if (!isGone) return;
  member.plan.members = member.plan.members.filter((one) => one !== member);
  member.plan.former = [...(member.plan.former ?? []), member];
}
