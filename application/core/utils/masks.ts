// A field always shows its text through the mask, so the next keystroke changes a text that has been through it. Each
// mask must accept its own result with one character more or less.

type Slot = string | RegExp;

const pattern = (form: string): Slot[] => [...form].map((sign) => (sign === '#' ? /\d/ : sign));

const CPF = pattern('###.###.###-##');
const CNPJ = pattern('##.###.###/####-##');
const CEP = pattern('#####-###');
const DATE = pattern('##/##/####');
const SECURITY_CODE = pattern('###-###');

const digits = (text: string) => text.replace(/\D/g, '');
const alphanumerics = (text: string) => text.replace(/[^A-Za-z\d]/g, '');
const isLetters = (text: string) => /^[A-Za-z]+$/.test(text);

/** Writes a text into a pattern. Texts in the pattern stand as they are, and each test takes one character. */
function custom(text: string | undefined, slots: Slot[]) {
  let shown = '';
  let at = 0;
  for (const sign of text ?? '') {
    while (typeof slots[at] === 'string') shown += slots[at++];
    const slot = slots[at++];
    if (slot instanceof RegExp && slot.test(sign)) shown += sign;
  }
  return shown;
}

/**
 * Like `custom`, but digits that don't fit stay visible behind the pattern. If they were cut off, another number would
 * remain.
 */
const whole = (text: string, slots: Slot[]) =>
  custom(digits(text), slots) + digits(text).slice(slots.filter((slot) => slot instanceof RegExp).length);

function numbers(value: unknown) {
  return value ? digits(String(value)) : '';
}

/** The last sign of a bank account's number, which is an X at some banks. */
const checkDigit = (text: string) => text.toUpperCase().replace(/[^\dX]/g, '');
const cleanNonNumeric = (value: unknown) => String(value ?? '').replace(/[^\d.,]/g, '');
const cleanNumeric = (value: unknown) => String(value ?? '').replace(/\d/g, '');
const noSpecialChars = (text = '') => text.replace(/[^A-Za-z\d ]/g, '');
/**
 * Trims an e-mail address but removes nothing else from it, not even a wrong sign: without it the address may be
 * somebody else's.
 */
const email = (text = '') => text.trim();

const cpf = (text = '') => (/[A-Za-z]/.test(text) ? text : whole(text, CPF));
const cnpj = (text = '') => (/[A-Za-z]/.test(text) ? text : whole(text, CNPJ));

function cpfCnpj(text = '') {
  if (/[A-Za-z]/.test(text)) return text;
  const { length } = noSpecialChars(text);
  return length > 0 && length <= 11 ? cpf(text) : cnpj(text);
}

const cep = (text = '') => whole(text, CEP);
const securityCode = (text = '') => custom(digits(text), SECURITY_CODE);

const date = (text = '') => whole(text, DATE);

function unMaskPhone(text: string): string;
function unMaskPhone(text: string | undefined): string | undefined;
function unMaskPhone(text: string | undefined) {
  return text === undefined || text === null ? undefined : digits(text);
}

const SERVICE_NUMBER = /^(0[389]00)(\d{3})(\d{3,4})$/;
/** Numbers such as 0800 have no area code. */
const isServiceNumber = (text = '') => SERVICE_NUMBER.test(digits(text));
const serviceNumber = (text = '') => digits(text).replace(SERVICE_NUMBER, '$1 $2 $3');

function phone(text: string): string;
function phone(text: string | undefined): string | undefined;
function phone(text: string | undefined) {
  if (isServiceNumber(text)) return serviceNumber(text);
  // Others may write the number with the code of Brazil in front.
  const number = unMaskPhone(text)?.replace(/^(?:0{0,2}55)?0?(?=\d\d9\d{8}$)|^0/, '');
  if (number?.length === 10) return number.replace(/^(..)(....)(....)$/, '($1) $2-$3');
  return number?.replace(/^(..)(.....)(....)/, '($1) $2-$3');
}

function fixedPhone(text: string) {
  if (isServiceNumber(text)) return serviceNumber(text);
  const number = digits(text).replace(/^0/, '');
  return number.length > 11 ? number : phone(number);
}

function currency(text: string) {
  const cents = digits(text).replace(/^0+/, '').padStart(3, '0');
  return `${cents.slice(0, -2).replace(/\B(?=(\d{3})+$)/g, '.')},${cents.slice(-2)}`;
}

/** Writes the code of a member card in its form, if the text has exactly 14 letters and digits. */
function userCard(value: unknown) {
  return String(value ?? '').replace(/^([A-Za-z\d]{5})([A-Za-z\d]{6})([A-Za-z\d]{2})([A-Za-z\d])$/, '$1.$2/$3-$4');
}

const stars = (text: string) => text.replace(/[A-Za-z\d ]/g, '*');

/** Shows to which address a code was sent, without giving away the whole address. */
function partialHiddenEmail(text: string) {
  if (!text) return '';
  const [local = '', domain = ''] = text.split('@');
  const [label = '', ...rest] = domain.split('.');
  const hidden = local.slice(0, 2) + stars(local.slice(0, Math.max(local.length - 2, 0)));
  const hiddenLabel = label.slice(0, 1) + stars(label.slice(0, 3)) + label.slice(-2);
  return domain ? `${hidden}@${[hiddenLabel, ...rest.slice(0, 3).filter(Boolean)].join('.')}` : hidden;
}

function partialHiddenPhone(text: string) {
  if (!text) return '';
  return digits(text)
    .replace(/^(..)/, '($1) ')
    .replace(/\d{5}(?=\d)/, text.length === 11 ? '*****-' : '****-')
    .replace(/(-\d{4})\d+$/, '$1');
}

function isCpf(text: string) {
  return /^\d{11}$/.test(text.replace(/[.-]/g, ''));
}

function isCard(text: string) {
  return !text.includes('@') && alphanumerics(text).length === 14 && !isLetters(text);
}

/** The mask for signing up, where members type a CPF or the code of their card. */
function cpfCarteirinha(text = '') {
  if (isCpf(text)) return custom(digits(text), CPF);
  if (isCard(text)) return userCard(alphanumerics(text)).toUpperCase();
  if (text.length === 14 && !text.includes('@')) return userCard(text).toUpperCase();
  return noSpecialChars(text).toUpperCase();
}

const isCardWithoutSlash = /^[A-Za-z\d]{5}\.[A-Za-z\d]{8}-[A-Za-z\d]$/;

/** The mask for signing in, where members type a CPF, the code of their card or an e-mail address. */
function cpfCarteirinhaEmail(text = '') {
  const hasAccent = /[\u00c0-\u024f]|[\u0300-\u036f]/.test(text);
  const kept = hasAccent ? email(text) : text.replace(/[^\w@.!#$%&'*+=?^`{|}~-]/g, '');
  const plain = alphanumerics(text);
  // Once a card's code is complete it is shown with its signs. The next keystroke brings back the plain characters.
  const card = /^[A-Za-z\d]*\.[A-Za-z\d]*\/[A-Za-z\d]*-[A-Za-z\d]*([@._]?)$/.exec(text);
  if (card && (card[1] || text.length !== 14)) return plain + card[1];
  if (isCpf(kept)) return custom(digits(kept), CPF);
  // While somebody types an e-mail address, it may have as many letters and digits as a card's code before the "@"
  // comes. Its dots must stay.
  const isAddress = /^[\w.+-]*[._+-][\w.+-]*$/.test(text) && /[A-Za-z]/.test(text) && !isCardWithoutSlash.test(text);
  if (isCard(text) && !isAddress) return userCard(plain);
  const wasCpf = /^[\d.-]*\d[\d.-]*[A-Za-z\d@]$/.test(kept) && kept.includes('-') && kept.includes('.');
  const hasHyphen = /^[\d.]*\d-[\d.]*$/.test(kept);
  return wasCpf || hasHyphen ? kept.replace(/[._-]/g, '') : kept;
}

export const Mask = {
  numbers,
  checkDigit,
  cleanNonNumeric,
  cleanNumeric,
  cpf,
  cnpj,
  cpfCnpj,
  cep,
  date,
  securityCode,
  unMaskCPF: digits,
  unMaskCNPJ: digits,
  unMaskPhone,
  phone,
  fixedPhone,
  currency,
  noSpecialChars,
  email,
  userCard,
  unmask: (text: string) => text.replace(' ', ''),
  unmaskDate: (text: string) => text.replace('/', ''),
  partialHiddenEmail,
  partialHiddenPhone,
  cpfCarteirinha,
  cpfCarteirinhaEmail,
  custom,
};

/**
 * The identifier in the form in which it is sent at sign-in: a CPF or a card's code without signs and in capitals, an
 * e-mail address without blanks.
 */
export const cleanIdentifier = (text: string) =>
  (text.includes('@') ? text : noSpecialChars(text).toUpperCase()).replace(/\s/g, '');

/**
 * Tells what an identifier is: 1 for a CPF, 2 for a member card, 3 for an e-mail address, 0 if it is none of them yet.
 */
export function checkUserRequestType(text: string) {
  if (text.includes('@')) return 3;
  if (text.length <= 11) return 1;
  return text.length > 13 ? 2 : 0;
}
