import { queryOptions, useQuery } from '@tanstack/react-query';

import { object, optional, text, withDefault } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { QueryKeys, useHeld } from '@/core/query';
import { useAuth } from '@/core/session';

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
    bank: optional(object({ code: text, description: perhaps })),
    agency: perhaps,
    agencyDigit: perhaps,
    account: perhaps,
    accountDigit: perhaps,
  }),
});

/** Null when there is no account. */
export async function readBankAccount(): Promise<BeneficiaryBankInfo | null> {
  const onFile = readAnswer(await new BankAccountService().getBeneficiaryBankData(), answer, 'bank account');
  if (!onFile) return null;
  const { bank, accountDigit, ...numbers } = onFile.content;
  // A record with nothing in it is no account either: the member has to be able to register one.
  if (!bank && !numbers.account) return null;
  if (!bank) throw new Error('The bank account names no bank.');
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
  const isLoading = useHeld(isFetching);
  return {
    /** Null when there is none, nothing while that is unknown. */
    account: data,
    isLoading,
    /** Nobody knows whether there is one: it must not be taken for none. What is known stays when only its reload fails. */
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}
