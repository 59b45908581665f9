import { act, renderHook } from '@testing-library/react-native';

import { useHeld } from './useHeld';

test('each question aside holds the member for ten seconds at most', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useHeld, { initialProps: true });
  const heldAfter = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    return result.current;
  };
  expect([heldAfter(9_999), heldAfter(1)]).toEqual([true, false]);
  rerender(false);
  rerender(true);
  expect([heldAfter(9_999), heldAfter(1)]).toEqual([true, false]);
  jest.useRealTimers();
});
