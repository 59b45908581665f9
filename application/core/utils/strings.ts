type MaybeText = string | null | undefined;

/** The operator's records have blanks in front, behind and doubled. Lines stay lines. */
export const withoutSpareBlanks = (text: string) => text.trim().replace(/ {2,}/g, ' ');

/** A blank that doesn't allow the line to break also separates words. */
const upperFirst = (text: string) => text.replace(/(^|\u00a0)\S/g, (start) => start.toUpperCase());
const eachWord = (text: MaybeText, change: (word: string, at: number) => string) =>
  text ? withoutSpareBlanks(text).split(' ').map(change).join(' ') : '';
const withoutMarks = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

const wordsIgnore = ['às', 'de', 'des', 'da', 'das', 'do', 'dos', 'e', 'as', 'os', 'é', 'por', 'ou', 'para'];

export function ConvertTitleCase(text: MaybeText) {
  return eachWord(text?.toLowerCase(), (word, at) => (at > 0 && wordsIgnore.includes(word) ? word : upperFirst(word)));
}

export function capitalize(value: unknown) {
  return typeof value === 'string' ? upperFirst(withoutSpareBlanks(value)) : '';
}

export function capitalizeFirstLetters(text: MaybeText) {
  return eachWord(text?.toLowerCase(), upperFirst);
}

export function capitalizeOnlyFirstLetter(value: unknown) {
  return typeof value === 'string' ? upperFirst(withoutSpareBlanks(value).toLowerCase()) : '';
}

/** Writes the first letter of each word as a capital. */
export function convertFirstLetterToUpperCase(text: MaybeText) {
  return eachWord(text, (word) => (Number.isNaN(Number(word)) ? upperFirst(word.toLowerCase()) : word));
}

/** Writes the kind of a plan as members know it: "SAUDE+ODONTO" becomes "Saúde + Odonto". */
export function fixPlanTypeText(text: string): string;
export function fixPlanTypeText(text: MaybeText): string | undefined;
export function fixPlanTypeText(text: MaybeText) {
  const names: Record<string, string> = { 'SAUDE+ODONTO': 'Saúde + Odonto', ODONTO: 'Odonto', SAUDE: 'Saúde' };
  return text?.replace(/SAUDE\+ODONTO|ODONTO|SAUDE/g, (segment) => names[segment] ?? segment);
}

/**
 * Puts each item of an exam's preparation on a line of its own. The back end sends them on one line, each with a "-" in
 * front.
 */
export function ConvertGuidelines(text: string) {
  return text.replace(/(\S)( *)-(?=( *\d)?)/g, (all, before: string, blank: string, number?: string) => {
    if (before === '.') return '.\n-';
    const isRange = number && /\d/.test(before);
    if (!blank || isRange) return all;
    return /[,:;!?]/.test(before) ? `${before}\n-` : `${before}.\n-`;
  });
}

export function removeAccentMarks(text: MaybeText) {
  return withoutMarks(text ?? '');
}

/** The form in which searches compare texts: without accents and in small letters. */
export function normalizeString(text: MaybeText) {
  return withoutMarks(text ?? '')
    .toLowerCase()
    .trim();
}

/** A name for a file that a member sends, without accents and unusual signs. */
export function sanitizeName(text: MaybeText) {
  return withoutMarks(text ?? '').replace(/[^\w\s.]/g, '');
}

/** Prepares a text for a search pattern, so that its signs have no special meaning. */
export function escapeRegex(text: string) {
  return text.replace(/[/\-\\^$*+?.()|[\]{}]/g, '\\$&');
}
