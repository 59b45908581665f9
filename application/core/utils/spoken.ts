// Texts for screen readers, which would read codes as one huge number, and "5m" as five metres.

/** Writes a code so that it is read digit by digit. */
export const spellOut = (code: string | null | undefined) => [...(code ?? '').replace(/\s/g, '')].join(' ');

const codes = new RegExp(
  [
    /\(\d{2}\) ?\d{4,5}-\d{4}/, // a phone
    /\b0800[ -]?\d{3}[ -]?\d{4}/,
    /\b\d{3}\.\d{3}\.\d{3}-\d{2}\b/, // a person
    /\b\d{2}\.\d{3}\.\d{3}\/\d{4}-\d{2}\b/, // a company
    /\b(?:\d{5}\.\d{5,6} ){3}\d \d{14}\b/, // a bill
    /\d{7,}/, // a protocol, a card
  ]
    .map(({ source }) => source)
    .join('|'),
  'g',
);

/** Makes screen readers say phones, documents, payment codes and long numbers digit by digit, with a pause between groups. */
export const spellCodes = (text: string) =>
  text.replace(codes, (code) => (code.match(/\d+/g) ?? []).map(spellOut).join(', '));

/** A text of the dictionary without the marks around its bold words and links. */
export const withoutTags = (text: string) => text.replace(/<\/?\d+>/g, '');

const units: Record<string, [one: string, several: string]> = {
  d: ['dia', 'dias'],
  h: ['hora', 'horas'],
  m: ['minuto', 'minutos'],
  s: ['segundo', 'segundos'],
};

/** Writes times such as "4m 05s" in whole words. */
export const spokenTime = (text: string) =>
  text.replace(
    /(\d+)([dhms])\b/g,
    (_, count, unit) => `${Number(count)} ${units[unit]?.[Number(count) === 1 ? 0 : 1]}`,
  );
