export function chatAddress(number: string): string {
  const digits = number.replace(/\D/g, '');
  return `whatsapp://send?phone=${digits.startsWith('55') ? digits : `55${digits}`}`;
}
