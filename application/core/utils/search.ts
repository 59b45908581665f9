import { escapeRegex, normalizeString } from './strings';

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

/** Words that say nothing about what is wanted. */
const little = ['de', 'da', 'do', 'das', 'dos', 'e', 'em', 'com', 'para'];

/** Exams are often listed in short, and whoever means a doctor of these two names neither by the specialty. */
const synonyms: [word: RegExp, all: string][] = [
  [/^ultra(?:ss?o[mn]\w*)?$/, '(?:ultrass|\\bus\\b)'],
  [/^tomo(?:grafia)?$/, '(?:tomo|\\btc\\b)'],
  [/^resso(?:nancia)?$/, '(?:resso|\\brm\\b)'],
  [/^raio$/, '(?:raio|\\brx\\b)'],
  [/^dentista$/, '(?:dentista|odonto)'],
  [/^oculista$/, '(?:oculista|oftalmo)'],
];

/**
 * Endings that are one to whoever searches: "exames" and "exame", "autorizações" and "autorização", "cardiologista" and
 * "cardiologia".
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

/** iPhones type an apostrophe of their own, and many leave it out: "olho d’agua", "olho dagua". */
const withoutApostrophes = (text: string) => text.replace(/['‘’´`]/g, '');

/**
 * Tells whether a text, in the form of `normalizeString`, holds what a member types: "dor cabeca" finds "Dor de cabeça", and
 * nothing typed finds all.
 */
export function searchFor(typed: string): (plain: string) => boolean {
  // A phone ends a sentence by itself at two blanks.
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
