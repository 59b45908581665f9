// How screen readers should say what they would read as one huge number or as metres.

/** A code digit by digit. */
export const spellOut = (code: string | null | undefined) => [...(code ?? '').replace(/\s/g, '')].join(' ');

/** Screen readers would make millions of a protocol or a card number: it is said digit by digit. */
export const spellCodes = (text: string) => text.replace(/\d{7,}/g, spellOut);

/** A text of the dictionary without the marks of its bold words and links. */
export const withoutTags = (text: string) => text.replace(/<\/?\d+>/g, '');

const units: Record<string, [one: string, several: string]> = {
  d: ['dia', 'dias'],
  h: ['hora', 'horas'],
  m: ['minuto', 'minutos'],
  s: ['segundo', 'segundos'],
};

/** A text in which "4m 05s" stands, in whole words. */
export const spokenTime = (text: string) =>
  text.replace(
    /(\d+)([dhms])\b/g,
    (_, count, unit) => `${Number(count)} ${units[unit]?.[Number(count) === 1 ? 0 : 1]}`,
  );
