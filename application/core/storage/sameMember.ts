import type { Beneficiary } from '@/core/database';

/**
 * The form in which codes of two answers are compared, for keys and sets; it is never sent. The back end sends codes as
 * texts, some of them filled up with blanks, and as numbers, which lose their zeros.
 */
export const plain = (code: unknown) =>
  String(code ?? '')
    .trim()
    .replace(/^0+(?=\d+$)/, '');
export const isSame = (one: unknown, other: unknown) => plain(one) === plain(other);

/**
 * Whether two records are the same person on the same contract. Names and card numbers may change, so the person's code
 * counts; the card is compared only if that code is missing.
 */
export function isSameMember(one?: Beneficiary, other?: Beneficiary): boolean {
  if (!one || !other || !isSame(one.nuContrato, other.nuContrato)) return false;
  if (one.cdPessoaC && other.cdPessoaC) return isSame(one.cdPessoaC, other.cdPessoaC);
  return isSame(one.cdUsuarioC, other.cdUsuarioC);
}

/** A key for a person on whichever contract, for what stays on the phone. */
export const personKey = (one?: Beneficiary) => plain(one?.cdPessoaC || one?.cdUsuarioC);

/** A key for a person on a contract, for what belongs to them while it is open. */
export const memberKey = (one?: Beneficiary) => one && `${plain(one.nuContrato)}/${personKey(one)}`;

/**
 * Finds a known member among those that the back end lists now. Somebody who has had several cards is listed with each
 * of them: then the same card counts, or else the one that is still valid.
 */
export function findAgain(known: Beneficiary, listed: Beneficiary[]): Beneficiary | undefined {
  const own = listed.filter((one) => isSameMember(one, known));
  const isEnded = ({ dtCancelamentoC, dataCancelamento, dtCancelamento }: Beneficiary) =>
    Boolean(dtCancelamentoC || dataCancelamento || dtCancelamento);
  return own.find((one) => isSame(one.cdUsuarioC, known.cdUsuarioC)) ?? own.find((one) => !isEnded(one)) ?? own[0];
}
