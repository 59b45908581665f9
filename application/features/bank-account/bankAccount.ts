import { queryOptions, useQuery } from '@tanstack/react-query';

import { object, text, withDefault } from '@/core/fields';
import { QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { BankAccountService } from './BankAccountService';

/** The account as it is shown and edited. */
export interface BeneficiaryBankInfo {
  /** The bank's name and its code. */
  name: { text: string; value: string };
  agency: string;
  agencyDigit: string;
  account: string;
  digitAccount: string;
}

const perhaps = withDefault(text, '');
const answer = object({
  content: object({
    bank: object({ code: text, description: perhaps }),
    agency: perhaps,
    agencyDigit: perhaps,
    account: perhaps,
    accountDigit: perhaps,
  }),
});

/** Null when there is no account. */
export async function readBankAccount(): Promise<BeneficiaryBankInfo | null> {
  const { statusCode, body } = await new BankAccountService().getBeneficiaryBankData();
  if (statusCode === HttpStatusCode.noContent) return null;
  if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to fetch bank info');
  const { bank, accountDigit, ...numbers } = answer.read(body, 'bank account').content;
  return { ...numbers, name: { text: bank.description, value: bank.code }, digitAccount: accountDigit };
}

/** One account for all screens. */
export const bankAccountQuery = (memberCode?: string) =>
  queryOptions({ queryKey: [QueryKeys.BENEFICIARY_BANK, memberCode], queryFn: readBankAccount });

/** Asked for anew by each screen that shows it. */
export function useBankAccount({ enabled = true } = {}) {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, isError, refetch } = useQuery({
    ...bankAccountQuery(selectedBeneficiary?.cdUsuarioC),
    enabled,
  });
  return {
    /** Null when there is none, nothing while that is unknown. */
    account: data,
    isLoading: isFetching,
    /** Nobody knows whether there is one: it must not be taken for none. */
    hasFailed: isError,
    retry: () => void refetch(),
  };
}
