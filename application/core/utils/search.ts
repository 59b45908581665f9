export const SearchTermsEnum = {
  RAIO_X: 'Rx',
  TOMOGRAFIA: 'Tc',
  RESSONANCIA: 'RM',
  DOR_DE_CABECA: 'Dor de Cabeca Cefaleia',
  US: 'Us',
} as const;

/** What members type for each term that the provider search knows. The first that fits is taken. */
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
