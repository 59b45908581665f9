import { useIsMutating, useMutation } from '@tanstack/react-query';

import { isRefusal, wordsIn } from '@/core/http';
import { queryClient, QueryKeys, tellChange, withinTenSeconds } from '@/core/query';
import { person, session } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { bankAccountQuery, readBankAccount, type BeneficiaryBankInfo } from './bankAccount';
import { BankAccountService, type BeneficiaryBankBody } from './BankAccountService';

/** `refusal` is the back end's own text for the member; `unconfirmed`: nobody knows what became of it. */
export type SavedBankAccount = 'saved' | 'failed' | 'unconfirmed' | { refusal: string };

const bodyOf = ({ name, digitAccount, ...numbers }: BeneficiaryBankInfo): BeneficiaryBankBody => ({
  bank: name.value,
  account: numbers.account,
  accountDigit: digitAccount,
  agency: numbers.agency,
  agencyDigit: numbers.agencyDigit,
});
/** The back end may fill up with blanks. */
const plain = (account: BeneficiaryBankInfo) => JSON.stringify(bodyOf(account)).replace(/\s/g, '');
const isSame = (one: BeneficiaryBankInfo, other: BeneficiaryBankInfo) => plain(one) === plain(other);

/** The account on file, null when there is none. Nothing if nobody can tell. */
async function readKnown({ queryKey }: ReturnType<typeof bankAccountQuery>) {
  const state = queryClient.getQueryState(queryKey);
  if (state?.data !== undefined && !state.isInvalidated) return state.data;
  // After a lost answer there may be an account by now.
  return withinTenSeconds(readBankAccount()).catch(() => state?.data ?? undefined);
}

async function send(account: BeneficiaryBankInfo, isNew: boolean) {
  const service = new BankAccountService();
  const answer = await service[isNew ? 'createBeneficiaryBankData' : 'putBeneficiaryBankData'](bodyOf(account));
  const { statusCode, body } = answer;
  return {
    isRefused: isRefusal(answer),
    refusal: statusCode === HttpStatusCode.preconditionFailed ? wordsIn(body) : undefined,
    isDone: statusCode === HttpStatusCode.ok || (isNew && statusCode === HttpStatusCode.created),
  };
}

async function save(account: BeneficiaryBankInfo): Promise<SavedBankAccount> {
  const isSamePerson = person.hold();
  const memberCode = session().selectedBeneficiary?.cdUsuarioC;
  const query = bankAccountQuery(memberCode);
  const { queryKey } = query;
  const known = await readKnown(query);
  if (!isSamePerson()) return 'failed';

  let answer = await send(account, !known);
  // If nobody could tell, there may be one, which can only be changed.
  if (known === undefined && answer.isRefused && !answer.refusal && isSamePerson()) answer = await send(account, false);
  const { refusal, isRefused, isDone } = answer;
  if (refusal) return { refusal };
  if (isRefused) {
    // Another phone may have registered one first: the next try looks before it is sent.
    void tellChange(queryKey);
    return 'failed';
  }

  // What is on file now also tells what became of a request whose answer was lost, or proves nothing.
  const onFile = await withinTenSeconds(readBankAccount()).catch(() => undefined);
  if (!isSamePerson()) return 'failed';
  const now = onFile === undefined && isDone ? account : onFile;
  void tellChange(queryKey, now === undefined ? undefined : () => now);
  void tellChange([QueryKeys.GET_PROGRESS_MY_PROFILE, memberCode]);
  if (isDone || (onFile && isSame(onFile, account))) return 'saved';
  return onFile === undefined ? 'unconfirmed' : 'failed';
}

const mutationKey = ['bank account'];

/** Registers the account, or changes the one on file. */
export function useSaveBankAccount() {
  const { mutate, isError, data, reset } = useMutation({
    mutationFn: save,
    mutationKey,
  });
  return {
    save: (account: BeneficiaryBankInfo, onSaved?: () => void) =>
      mutate(account, { onSuccess: (outcome) => outcome === 'saved' && onSaved?.() }),
    // Also one that was left on its way: it would replace what is saved meanwhile.
    isSaving: useIsMutating({ mutationKey }) > 0,
    outcome: isError ? 'failed' : data,
    forgetOutcome: reset,
  } as const;
}
