interface Run {
  text: string;
  bold: boolean;
}
export type Paragraph = Run[];

const signs: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ordf: 'ª',
  ordm: 'º',
  ndash: '–',
  mdash: '—',
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  bull: '•',
  hellip: '…',
};
const accents: Record<string, string> = {
  acute: '\u0301',
  grave: '\u0300',
  circ: '\u0302',
  tilde: '\u0303',
  cedil: '\u0327',
  uml: '\u0308',
};

/** "&ccedil;", "&#231;" and "&#xE7;" as the character that they stand for. */
function character(entity: string, name: string): string {
  if (name.startsWith('#')) {
    const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : parseInt(name.slice(1), 10);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
  }
  const [, letter, accent = ''] = /^([a-z])(acute|grave|circ|tilde|cedil|uml)$/i.exec(name) ?? [];
  return letter ? `${letter}${accents[accent]}`.normalize('NFC') : (signs[name] ?? entity);
}

const decode = (text: string) => text.replace(/&(#?\w+);/g, character);

/**
 * Reads a piece of HTML from the back end as paragraphs with bold runs. Nothing else of it is ever drawn or run: other
 * marks are dropped, scripts and styles together with what they hold.
 */
export function readHtml(html: string): Paragraph[] {
  const clean = html.replace(/<!--[\s\S]*?-->|<(script|style|iframe|head)\b[\s\S]*?<\/\1\s*>/gi, '');
  const paragraphs: Paragraph[] = [[]];
  let bold = 0;
  for (const part of clean.split(/(<\/?[a-z][^>]*>)/i)) {
    const [, closes, name = ''] = /^<(\/?)([a-z]\w*)/i.exec(part) ?? [];
    if (!name) {
      const text = decode(part.replace(/\s+/g, ' '));
      const paragraph = paragraphs.at(-1);
      if (text.trim() || paragraph?.length) paragraph?.push({ text, bold: bold > 0 });
    } else if (/^(b|strong)$/i.test(name)) {
      bold = Math.max(0, bold + (closes ? -1 : 1));
    } else if (/^(p|br|div|li|ul|ol|tr|h\d)$/i.test(name)) {
      paragraphs.push(/^li$/i.test(name) && !closes ? [{ text: '• ', bold: false }] : []);
    }
  }
  return paragraphs.filter((paragraph) => paragraph.some(({ text }) => text.trim() !== ''));
}
