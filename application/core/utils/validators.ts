import { Mask } from './masks';

/**
 * Whether a text is a mobile number: an area code and nine digits, the first of which is a 9. With `isMasked` its signs
 * are removed first.
 */
export function validatePhone(text: string, isMasked = false) {
  const phone = isMasked ? Mask.unMaskPhone(text) : text;
  return phone?.length === 11 && phone[2] === '9';
}

// The same test as in the forms' schemas. The schema library is too large to be loaded at the start for this alone.
const label = '[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?';
const emailForm = new RegExp(`^[a-zA-Z0-9.!#$%&'*+/=?^_\`{|}~-]+@${label}(?:\\.${label})*$`);

export function validateEmailSync(text?: string | null) {
  return emailForm.test(text ?? '');
}

/**
 * Whether a typed e-mail address is complete. "ana@gmail" fits the rules for addresses, but nothing ever arrives there.
 */
export const isWholeEmail = (text: string) => validateEmailSync(text) && /@.+\../.test(text);

export async function validateEmail(text?: string | null) {
  return validateEmailSync(text);
}

const isOneDigitRepeated = (digits: string) => /^(\d)\1*$/.test(digits);

function cpfCheckDigit(digits: string) {
  const sum = [...digits].reduce((total, digit, at) => total + Number(digit) * (digits.length + 1 - at), 0);
  return ((sum * 10) % 11) % 10;
}

/** Whether a CPF is valid. Undefined for an empty text. */
export function checkCpfIsValid(text?: string | null) {
  if (!text) return undefined;
  const cpf = Mask.unMaskCPF(text);
  if (cpf.length !== 11 || isOneDigitRepeated(cpf)) return false;
  return cpf.endsWith(`${cpfCheckDigit(cpf.slice(0, 9))}${cpfCheckDigit(cpf.slice(0, 10))}`);
}

/** Whether an identifier is as long as a CPF but no valid one. */
export const isWrongCpf = (text: string) => /^[^A-Za-z]{11}$/.test(text) && !checkCpfIsValid(text);

function cnpjCheckDigit(digits: string) {
  const sum = [...digits].reverse().reduce((total, digit, at) => total + Number(digit) * ((at % 8) + 2), 0);
  return sum % 11 < 2 ? 0 : 11 - (sum % 11);
}

export function validateCNPJ(text: string) {
  const cnpj = Mask.unMaskCNPJ(text);
  if (cnpj.length !== 14 || isOneDigitRepeated(cnpj)) return false;
  const first = cnpjCheckDigit(cnpj.slice(0, 12));
  return cnpj.endsWith(`${first}${cnpjCheckDigit(cnpj.slice(0, 12) + first)}`);
}
