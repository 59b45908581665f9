import { readDate } from './dates';

interface SortOptions<Item> {
  array: Item[];
  isAscendingOrder?: boolean;
  propForSorting?: keyof Item;
}

/**
 * Sorts a list by code units. With `propForSorting` it returns copies of the items, sorted by that property, in which
 * repeated blanks are one.
 */
export function sortArray<Item>({ array, isAscendingOrder = true, propForSorting }: SortOptions<Item>) {
  const compare = <Value>(a: Value, b: Value) => (a === b ? 0 : a < b === isAscendingOrder ? -1 : 1);
  if (propForSorting === undefined) return array.sort(compare);
  return array
    .map((item) => {
      const value = item[propForSorting];
      return { ...item, [propForSorting]: typeof value === 'string' ? value.replace(/\s{2,}/g, ' ') : value };
    })
    .sort((a, b) => compare(a[propForSorting], b[propForSorting]));
}

/** Sorts the list in place by the day of attendance. The latest comes first, unless `order` is "oldest". */
export function sortDataByDateOrder<Item extends { attendance_date: string }>(list: Item[], order: string) {
  const moment = (item: Item) => readDate(item.attendance_date).getTime() || 0;
  return list.sort((a, b) => (order === 'oldest' ? moment(a) - moment(b) : moment(b) - moment(a)));
}

/** Writes a count; 1 to 9 get a zero in front. */
export function formatLength(count: number) {
  return count >= 1 && count <= 9 ? `0${count}` : String(count);
}

/** Leaves out values that say nothing: missing ones, blank ones, and the texts "undefined" and "null". */
export function filterValidSegmentationValues(values: readonly (string | null | undefined)[]): string[] {
  return values.filter((value): value is string => Boolean(value?.trim()) && value !== 'undefined' && value !== 'null');
}
