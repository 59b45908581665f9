import { renderHook } from '@testing-library/react-native';

import { useListed } from './useListed';

test('a record is followed through its list, also when it has gone; another one is never taken for it', () => {
  const first = { id: 1, hour: '09:00' };
  const second = { id: 2, hour: '09:00' };
  const moved = { id: 1, hour: '10:00' };
  const isSame = (one: typeof first, other: typeof first) => one.id === other.id;
  const { result, rerender } = renderHook(
    ({ given, list, isWhole }: { given: typeof first; list: (typeof first)[]; isWhole: boolean }) =>
      useListed(given, list, isSame, () => isWhole),
    { initialProps: { given: first, list: [moved, second], isWhole: true } },
  );
  expect(result.current).toEqual({ record: moved, isGone: false });
  rerender({ given: first, list: [second], isWhole: false });
  expect(result.current).toEqual({ record: moved, isGone: false });
  rerender({ given: first, list: [second], isWhole: true });
  expect(result.current).toEqual({ record: moved, isGone: true });
  // A list that says nothing doesn't bring it back either.
  rerender({ given: first, list: [], isWhole: false });
  expect(result.current).toEqual({ record: moved, isGone: true });
  rerender({ given: second, list: [], isWhole: true });
  expect(result.current).toEqual({ record: second, isGone: false });
});
