import { Mask } from './masks';

/** A mobile number: area code and nine digits, the first of them a 9. With `isMasked` the signs are taken off first. */
export function validatePhone(text: string, isMasked = false) {
  const phone = isMasked ? Mask.unMaskPhone(text) : text;
  return phone?.length === 11 && phone[2] === '9';
}

// The same test that the forms' schemas make; the schema library is too heavy to load at start for this alone.
const label = '[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?';
const emailForm = new RegExp(`^[a-zA-Z0-9.!#$%&'*+/=?^_\`{|}~-]+@${label}(?:\\.${label})*$`);

export function validateEmailSync(text?: string | null) {
  return emailForm.test(text ?? '');
}

/** For an address that is typed: to "ana@gmail" nothing ever arrives. */
export const isWholeEmail = (text: string) => validateEmailSync(text) && /@.+\../.test(text);

export async function validateEmail(text?: string | null) {
  return validateEmailSync(text);
}

const isOneDigitRepeated = (digits: string) => /^(\d)\1*$/.test(digits);

function cpfCheckDigit(digits: string) {
  const sum = [...digits].reduce((total, digit, at) => total + Number(digit) * (digits.length + 1 - at), 0);
  return ((sum * 10) % 11) % 10;
}

/** No answer for an empty text. */
export function checkCpfIsValid(text?: string | null) {
  if (!text) return undefined;
  const cpf = Mask.unMaskCPF(text);
  if (cpf.length !== 11 || isOneDigitRepeated(cpf)) return false;
  return cpf.endsWith(`${cpfCheckDigit(cpf.slice(0, 9))}${cpfCheckDigit(cpf.slice(0, 10))}`);
}

/** Whether a cleaned sign-in identifier is as long as a CPF, and none. */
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
