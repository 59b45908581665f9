/** How all cards of a request write a fact: a small name over its value. */
export const factLook = {
  titleSize: 14,
  contentSize: 16,
  titleColor: 'GRAY_TITLE',
  contentColor: 'GRAY_DARK',
} as const;
