import { normalizeString, withoutSpareBlanks } from './strings';

export const SearchTermsEnum = {
  RAIO_X: 'Rx',
  TOMOGRAFIA: 'Tc',
  RESSONANCIA: 'RM',
  DOR_DE_CABECA: 'Dor de Cabeca Cefaleia',
  US: 'Us',
} as const;

/**
 * For each term that the search for providers knows, the words that members type for it. The first term that fits is
 * taken.
 */
export const termsBySearch = {
  [SearchTermsEnum.RAIO_X]: ['raio', 'raio x'],
  [SearchTermsEnum.TOMOGRAFIA]: ['tomo', 'tomografia'],
  [SearchTermsEnum.RESSONANCIA]: ['ressonancia', 'resso'],
  [SearchTermsEnum.DOR_DE_CABECA]: ['neuro', 'neurologista', 'neurologia'],
  [SearchTermsEnum.US]: ['ultra', 'ultrassom', 'ultrassonografia'],
};

export function getSpecialityBySearch(search: string) {
  const typed = search.toLowerCase();
  const found = Object.entries(termsBySearch).find(([, synonyms]) => synonyms.some((word) => typed.includes(word)));
  return found?.[0] ?? search;
}

/**
 * Returns a test for texts in the form of `normalizeString`: whether they contain what the member has typed. Records have
 * doubled blanks, which members neither see nor type, and iPhones type a curly apostrophe in "d'água".
 */
export function searchFor(typed: string) {
  const searched = withoutSpareBlanks(normalizeString(typed)).replace(/’/g, "'");
  return (plain: string) => withoutSpareBlanks(plain).includes(searched);
}
