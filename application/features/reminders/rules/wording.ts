import type { AuthContext } from '@/core/session';
import { getFirstName, memberName } from '@/core/utils';

/** "1 dia", "2 dias". */
export const formatDaysText = (days: number) => `${days} dia${days > 1 ? 's' : ''}`;

/** What the selected beneficiary is called: the first word of the social name, or of the name. */
export function getUserDisplayName({ selectedBeneficiary: member }: Pick<AuthContext, 'selectedBeneficiary'>): string {
  return getFirstName(memberName(member));
}
