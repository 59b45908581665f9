import { useDeferredValue } from 'react';

/** More rows than any phone shows. */
const IN_SIGHT = 15;

/**
 * The rows of a page that scrolls. Those in sight stand at once and the others follow, while the member can already
 * scroll. A search field above doesn't wait for them.
 */
export const useSightFirst = <Row>(rows: Row[]): Row[] => useDeferredValue(rows, rows.slice(0, IN_SIGHT));
