import type { Member, Person, Plan } from './types';

/** What the operator's office changes while the app is closed, or goes on with its copy. */
export interface OfficeChange extends Partial<Pick<Member, 'code' | 'cancelledOn'>> {
  person?: Partial<Person>;
  plan?: Partial<Omit<Plan, 'members'>>;
}

export function changeMember(member: Member, { person, plan, ...own }: OfficeChange): void {
  if (own.code && own.code !== member.code) member.formerCodes = [...(member.formerCodes ?? []), member.code];
  Object.assign(member, own);
  Object.assign(member.person, person);
  Object.assign(member.plan, plan);
}
