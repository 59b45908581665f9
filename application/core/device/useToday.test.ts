import { act, renderHook } from '@testing-library/react-native';

import { useToday } from './useToday';

test('a screen that stays open sees each new day', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 30, 22) });
  const { result } = renderHook(useToday);
  for (const day of ['2026-05-30', '2026-05-31', '2026-06-01']) {
    expect(result.current).toBe(day);
    act(() => jest.advanceTimersByTime(86_400_000));
  }
});
