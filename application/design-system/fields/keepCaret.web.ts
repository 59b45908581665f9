import type { TextInputChangeEvent, TextInputSelectionChangeEvent } from 'react-native';

/** A browser puts the caret at the end when a mask rewrites the text. This keeps it behind the same letter or digit. */
export function keepCaret(event: TextInputChangeEvent) {
  const field = event.target as unknown as HTMLInputElement;
  const { value: typed, selectionStart: typedAt } = field;
  // at the end it stays there; an e-mail field tells no caret
  if (typedAt === null || typedAt === typed.length) return;

  queueMicrotask(() => {
    if (field.value === typed) return;
    const kept = /\p{L}/u.test(field.value) ? /[\p{L}\p{N}]/u : /\d/;
    const isSign = (character: string) => kept.test(character);
    let signs = typed.slice(0, typedAt).split('').filter(isSign).length;
    let caret = 0;
    while (signs > 0 && caret < field.value.length) if (isSign(field.value[caret++]!)) signs--;
    field.setSelectionRange(caret, caret);
  });
}

/** Leads a caret that stands before the end of the text there. */
export function moveCaretToEnd({ currentTarget, nativeEvent }: TextInputSelectionChangeEvent, { length }: string) {
  const field = currentTarget as unknown as HTMLInputElement;
  if (nativeEvent.selection.start < length) field.setSelectionRange(length, length);
}
