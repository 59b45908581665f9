import type { Beneficiary } from '@/core/database';

// Codes come now as text and now as numbers; they are compared as text.
export const isSame = (one: unknown, other: unknown) => String(one ?? '') === String(other ?? '');

/** The same person on the same contract. Names and card numbers may change; only where a person's code is missing does the card tell. */
export function isSameMember(one?: Beneficiary, other?: Beneficiary): boolean {
  if (!one || !other || !isSame(one.nuContrato, other.nuContrato)) return false;
  if (one.cdPessoaC && other.cdPessoaC) return isSame(one.cdPessoaC, other.cdPessoaC);
  return isSame(one.cdUsuarioC, other.cdUsuarioC);
}

/** Names a person on a contract, for what belongs to them while it is open. */
export const memberKey = (one?: Beneficiary) =>
  one && `${one.nuContrato ?? ''}/${one.cdPessoaC ?? one.cdUsuarioC ?? ''}`;

/** A known member among those that the back end lists now. Who has had several cards is listed with each: then the same card counts, or the one in force. */
export function findAgain(known: Beneficiary, listed: Beneficiary[]): Beneficiary | undefined {
  const own = listed.filter((one) => isSameMember(one, known));
  const isEnded = ({ dtCancelamentoC, dataCancelamento, dtCancelamento }: Beneficiary) =>
    Boolean(dtCancelamentoC || dataCancelamento || dtCancelamento);
  return own.find((one) => isSame(one.cdUsuarioC, known.cdUsuarioC)) ?? own.find((one) => !isEnded(one)) ?? own[0];
}
