import { renderHook } from '@testing-library/react-native';

import { useListed } from './useListed';

test('a record is followed through its list, also when it has gone; another one is never taken for it', () => {
  const first = { id: 1, hour: '09:00' };
  const second = { id: 2, hour: '09:00' };
  const moved = { id: 1, hour: '10:00' };
  const isSame = (one: typeof first, other: typeof first) => one.id === other.id;
  const { result, rerender } = renderHook(
    ({ given, list }: { given: typeof first; list: (typeof first)[] }) => useListed(given, list, isSame, true),
    { initialProps: { given: first, list: [moved, second] } },
  );
  expect(result.current).toEqual({ record: moved, isGone: false });
  rerender({ given: first, list: [second] });
  expect(result.current).toEqual({ record: moved, isGone: true });
  rerender({ given: second, list: [] });
  expect(result.current).toEqual({ record: second, isGone: false });
});
