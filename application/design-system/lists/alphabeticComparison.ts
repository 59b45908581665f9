/** Orders two texts by their characters in capitals. */
export function alphabeticComparison(one?: string, other?: string) {
  const first = one?.toUpperCase();
  const second = other?.toUpperCase();
  if (first === undefined || second === undefined || first === second) return 0;
  return first < second ? -1 : 1;
}
