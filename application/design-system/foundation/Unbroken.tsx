/** A word that stays on one line although it holds a hyphen. */
export const Unbroken = ({ children }: { children: string }) => children.replaceAll('-', '\u2011');
