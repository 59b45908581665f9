import type { TextInputChangeEvent } from 'react-native';

/** Phones keep the caret in its place by themselves. */
export function keepCaret(_event: TextInputChangeEvent) {}
