/** How all cards of a request draw a fact: a small name above the value. */
export const factLook = {
  titleSize: 14,
  contentSize: 16,
  titleColor: 'GRAY_TITLE',
  contentColor: 'GRAY_DARK',
} as const;
