/** The letters under which entries stand, in their order. */
export const DEFAULT_CHAR_INDEX: readonly string[] = [...'abcdefghijklmnopqrstuvwxyz'];
