// Texts for screen readers, which would read codes as one huge number, and "5m" as five metres.

/** Writes a code so that it is read digit by digit. */
export const spellOut = (code: string | null | undefined) => [...(code ?? '').replace(/\s/g, '')].join(' ');

/** Makes screen readers say long numbers, such as protocols and cards, digit by digit. */
export const spellCodes = (text: string) => text.replace(/\d{7,}/g, spellOut);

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
