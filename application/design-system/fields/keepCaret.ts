import type { TextInput, TextInputChangeEvent, TextInputSelectionChangeEvent } from 'react-native';

/** Phones keep the caret in its place by themselves. */
export function keepCaret(_event: TextInputChangeEvent) {}

/** Leads a caret that stands before the end of the text there. */
export function moveCaretToEnd({ currentTarget, nativeEvent }: TextInputSelectionChangeEvent, { length }: string) {
  if (nativeEvent.selection.start < length) (currentTarget as unknown as TextInput).setSelection(length, length);
}
