import { escapeRegex, normalizeString } from './strings';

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

/** Words that don't say what somebody is looking for. */
const little = ['de', 'da', 'do', 'das', 'dos', 'e', 'em', 'com', 'para'];

/** Other names for the same thing: exams are often listed by an abbreviation, dentists and oculists by their specialty. */
const synonyms: [word: RegExp, all: string][] = [
  [/^ultra(?:ss?o[mn]\w*)?$/, '(?:ultrass|\\bus\\b)'],
  [/^tomo(?:grafia)?$/, '(?:tomo|\\btc\\b)'],
  [/^resso(?:nancia)?$/, '(?:resso|\\brm\\b)'],
  [/^raio$/, '(?:raio|\\brx\\b)'],
  [/^dentista$/, '(?:dentista|odonto)'],
  [/^oculista$/, '(?:oculista|oftalmo)'],
];

/**
 * Endings that mean the same in a search, as in "exames" and "exame", "autorizações" and "autorização", "cardiologista"
 * and "cardiologia".
 */
const endings: [ending: RegExp, all: string][] = [
  [/log(?:ia|ista|o|a)$/, 'log(?:ia|ista|o|a)'],
  [/iatri?a$/, 'iatri?a'],
  [/ped(?:ia|ista)$/, 'ped(?:ia|ista)'],
  [/terap(?:ia|euta)$/, 'terap(?:ia|euta)'],
  [/(acupuntur|alerg|anestesi|cirurgi|dont|genetic|homeopat|nutri|obstetr)\w+$/, '$1'],
  [/medic(?:o|a|ina)$/, 'medic(?:o|a|ina)'],
  [/ic[oa]$/, 'ic[oa]'],
  [/(?:ao|oes|aes)$/, '(?:ao|oes|aes)'],
  [/a(?:l|is)$/, 'a(?:l|is)'],
  [/(?:m|ns)$/, '(?:m|ns)'],
  [/([rz])es$/, '$1'],
  [/s$/, ''],
];
function withAnyEnding(word: string) {
  const plain = escapeRegex(word);
  const [, synonym] = synonyms.find(([one]) => one.test(word)) ?? [];
  if (synonym) return synonym;
  const [ending, all] = (word.length > 4 && endings.find(([one]) => one.test(word))) || [];
  return ending ? plain.replace(ending, all!) : plain;
}

/** iPhones type a curly apostrophe, and many people leave it out: "olho d’agua", "olho dagua". */
const withoutApostrophes = (text: string) => text.replace(/['‘’´`]/g, '');

/**
 * Returns a test for texts in the form of `normalizeString`: whether they contain what the member has typed. "dor
 * cabeca" finds "Dor de cabeça". If nothing is typed, every text fits.
 */
export function searchFor(typed: string): (plain: string) => boolean {
  // Phones write a full stop when a blank is typed twice.
  const words = withoutApostrophes(normalizeString(typed))
    .replace(/\bultra[\s-]som\b/, 'ultrassom')
    .split(/[.,]*(?:[\s-]+|$)/)
    .filter(Boolean);
  const telling = words.filter((word) => !little.includes(word));
  const patterns = (telling.length > 0 ? telling : words).map((word) => new RegExp(withAnyEnding(word)));
  return (plain) => {
    const text = withoutApostrophes(plain);
    return patterns.every((pattern) => pattern.test(text));
  };
}
