const digitsOf = (number: string) => number.replace(/\D/g, '');

/** Android's dialler wants the long-distance prefix in front of area code and number. */
export function phoneAddress(number: string, system: string): string {
  const digits = digitsOf(number);
  const isPrefixed = system === 'android' && /^[1-9]\d{9,10}$/.test(digits);
  return `tel:${isPrefixed ? `0${digits}` : number}`;
}

export function chatAddress(number: string): string {
  const digits = digitsOf(number);
  return `whatsapp://send?phone=${digits.startsWith('55') ? digits : `55${digits}`}`;
}
