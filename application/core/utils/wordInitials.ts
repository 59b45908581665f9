/** The first letters of the first two words of any text; names have a getInitials of their own. */
export function getInitials(text: string) {
  return (text.match(/\b\w/g) ?? []).join('').toUpperCase().slice(0, 2);
}
