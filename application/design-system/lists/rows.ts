import { removeAccentMarks } from '@/core/utils';

import { alphabeticComparison } from './alphabeticComparison';
import { DEFAULT_CHAR_INDEX } from './DEFAULT_CHAR_INDEX';

export type ListRow<T> = { key: string } & ({ letter: string } | { entry: T; opens: boolean });

/** Two entries may carry the same text; their rows still need keys of their own. */
function uniqueKeys() {
  const seen = new Map<string, number>();
  return (key: string) => {
    const times = seen.get(key) ?? 0;
    seen.set(key, times + 1);
    return times ? `${key}-${times}` : key;
  };
}

export function plainRows<T>(entries: readonly T[], keyOf: (entry: T) => string): ListRow<T>[] {
  const unique = uniqueKeys();
  return entries.map((entry, index) => ({ key: unique(keyOf(entry)), entry, opens: index === 0 }));
}

/** The text by which an entry is put under a letter. */
export function groupingText<T>(entry: T, comparisonKey?: string) {
  const text: unknown = comparisonKey ? (entry as Record<string, unknown> | null)?.[comparisonKey] : entry;
  return typeof text === 'string' ? text : '';
}

const others = '#';

/** É stands under E; what begins with a digit or a sign stands at the end. */
function letterOf(text: string) {
  const letter = removeAccentMarks(text.trimStart().charAt(0)).toLowerCase();
  return DEFAULT_CHAR_INDEX.includes(letter) ? letter : others;
}

/** The entries in order, each letter under its heading. An entry without text is left out. */
export function alphabeticRows<T>(entries: readonly T[] = [], comparisonKey?: string): ListRow<T>[] {
  const groups = new Map<string, { text: string; entry: T }[]>();
  for (const entry of entries) {
    const text = groupingText(entry, comparisonKey);
    if (!text.trim()) continue;
    const letter = letterOf(text);
    const group = groups.get(letter);
    if (group) group.push({ text, entry });
    else groups.set(letter, [{ text, entry }]);
  }

  const unique = uniqueKeys();
  return [...DEFAULT_CHAR_INDEX, others].flatMap((letter) => {
    const group = groups.get(letter);
    if (!group) return [];
    group.sort((one, other) => alphabeticComparison(one.text, other.text));
    const rows = group.map(({ text, entry }, index) => ({ key: unique(`key-${text}`), entry, opens: index === 0 }));
    return [{ key: `letter-${letter}`, letter: letter.toUpperCase() }, ...rows];
  });
}
