import { readDate } from './dates';

interface SortOptions<Item> {
  array: Item[];
  isAscendingOrder?: boolean;
  propForSorting?: keyof Item;
}

/** Sorts by code units. By a property, copies with that property's blanks put right are sorted instead of the list. */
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

/** Sorts the list itself by the day of attendance: the latest first, unless the order is "oldest". */
export function sortDataByDateOrder<Item extends { attendance_date: string }>(list: Item[], order: string) {
  const moment = (item: Item) => readDate(item.attendance_date).getTime() || 0;
  return list.sort((a, b) => (order === 'oldest' ? moment(a) - moment(b) : moment(b) - moment(a)));
}

/** Counts from 1 to 9 get a leading zero. */
export function formatLength(count: number) {
  return count >= 1 && count <= 9 ? `0${count}` : String(count);
}

/** Leaves out what says nothing: absent and blank values, and the texts into which an absent value turns. */
export function filterValidSegmentationValues(values: readonly (string | null | undefined)[]): string[] {
  return values.filter((value): value is string => Boolean(value?.trim()) && value !== 'undefined' && value !== 'null');
}
