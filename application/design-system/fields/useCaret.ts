import { useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps, TextInputSelectionChangeEvent } from 'react-native';

type Field = Pick<TextInput, 'setSelection'> | Pick<HTMLInputElement, 'setSelectionRange'>;

type Selected = { field: Field; start: number; end: number };

/** The place in a text that has as many letters and digits behind it as were behind the caret. */
function placeBefore(behind: string, text: string) {
  const sign = /\p{L}/u.test(text) ? /[\p{L}\p{N}]/u : /\d/;
  let signs = [...behind].filter((character) => sign.test(character)).length;
  let place = text.length;
  while (place > 0 && (signs > 0 || !sign.test(text[place - 1]!))) if (sign.test(text[--place]!)) signs--;
  return place;
}

/**
 * Keeps the caret where the member types when a mask rewrites the text: left alone, browsers put it at the end, Android at
 * a like part of the text, and iPhones as far from its end. An amount fills from the right: its caret stays at the end, and
 * only the whole of it can be selected.
 */
export function useCaret({ value: shown = '', secureTextEntry }: TextInputProps, isAmount: boolean) {
  const typed = useRef<{ field: Field; text: string; at: number }>(undefined);
  const selected = useRef<Selected>(undefined);
  // What the mask refuses changes nothing but the text in the field.
  const [, drawAnew] = useReducer((times: number) => times + 1, 0);

  const select = (next: Selected) => {
    const { field, start, end } = (selected.current = next);
    if ('setSelectionRange' in field) field.setSelectionRange(start, end);
    else field.setSelection(start, end);
  };
  useLayoutEffect(() => {
    if (!typed.current) return;
    const { field, text, at } = typed.current;
    typed.current = undefined;
    if (text === shown || at === text.length) return;
    const isAtEnd = isAmount || text.slice(0, at).endsWith(shown);
    const place = isAtEnd ? shown.length : placeBefore(text.slice(at), shown);
    select({ field, start: place, end: place });
  });
  // Browsers lose it when a password is shown or hidden.
  useEffect(() => {
    if (selected.current) select(selected.current);
  }, [secureTextEntry]);

  return {
    onChange({ currentTarget, nativeEvent }: TextInputChangeEvent) {
      const field = currentTarget as unknown as TextInput & HTMLInputElement;
      // phones tell it, though the types don't know
      const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: { end: number } };
      const at = selection?.end ?? field.selectionEnd ?? text.length;
      typed.current = { field, text, at };
      selected.current = { field, start: at, end: at };
      drawAnew();
    },
    onSelectionChange({ currentTarget, nativeEvent }: TextInputSelectionChangeEvent) {
      const { start, end } = nativeEvent.selection;
      selected.current = { field: currentTarget as unknown as TextInput, start, end };
      const first = start === end ? shown.length : 0;
      if (isAmount && (start !== first || end !== shown.length)) {
        select({ ...selected.current, start: first, end: shown.length });
      }
    },
  };
}
