import { controlsFor } from './filters';

test.each([
  ['a list with referrals', { isEmpty: false, hasFilter: false, isSearching: false }, 'filter search'],
  ['an empty list', { isEmpty: true, hasFilter: false, isSearching: false }, ''],
  ['a search that found nothing', { isEmpty: true, hasFilter: false, isSearching: true }, 'search'],
  ['a filter that left nothing', { isEmpty: true, hasFilter: true, isSearching: false }, 'filter'],
  ['both, without a find', { isEmpty: true, hasFilter: true, isSearching: true }, 'filter search'],
])('above %s stands what is of use', (_, situation, shown) => {
  const controls = Object.entries(controlsFor(situation)).filter(([, isShown]) => isShown);
  expect(controls.map(([name]) => name).join(' ')).toBe(shown);
});
