import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { fill, read } from './dictionary';
import type { TextKey, TextValues } from './keys';

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' };

function unescape(text: string) {
  return text.replace(/&(?:#(\d+)|(\w+));/g, (entity, code, name) =>
    code ? String.fromCodePoint(Number(code)) : (entities[name] ?? entity),
  );
}

interface MarkedTextProps {
  text: string;
  values?: TextValues;
  /** The element for each number: the text `<1>agora</1>` is drawn by `{ 1: <Text bold /> }`. */
  components: Record<number, ReactElement<{ children?: ReactNode }>>;
  /** Turns entities such as "&amp;" back into characters. */
  shouldUnescape?: boolean;
}

type TransProps = Omit<MarkedTextProps, 'text'> & { i18nKey: TextKey };

/**
 * Draws a text of the dictionary in which some words are marked, for example as bold or as links. Use it inside a text
 * component.
 */
export const Trans = ({ i18nKey, ...others }: TransProps) => <MarkedText text={String(read(i18nKey))} {...others} />;

export function MarkedText({ text, values, components, shouldUnescape = false }: MarkedTextProps) {
  const say = (part = '') => (shouldUnescape ? unescape(fill(part, values)) : fill(part, values));
  // The marked words are found before the values are put in, because a value such as "<5 anos" would look like a mark.
  const parts = text.split(/<(\d+)>([\s\S]*?)<\/\1>/);
  const pieces: ReactNode[] = [];
  for (let i = 0; i < parts.length; i += 3) {
    const [plain, number, marked] = parts.slice(i, i + 3);
    if (plain) pieces.push(say(plain));
    if (!number) continue;
    const component = components[Number(number)];
    pieces.push(component ? cloneElement(component, { key: i }, say(marked)) : say(marked));
  }
  return <>{pieces}</>;
}
