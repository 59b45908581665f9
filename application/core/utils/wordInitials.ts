/** The first letters of the first two words of a text. For people's names there is `getInitials` of `names.ts`. */
export function getInitials(text: string) {
  return (text.match(/\b\w/g) ?? []).join('').toUpperCase().slice(0, 2);
}
