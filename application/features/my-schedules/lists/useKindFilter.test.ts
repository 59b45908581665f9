import { act, renderHook } from '@testing-library/react-native';

import { useKindFilter } from './useKindFilter';

test('what was touched in the drawer and not applied filters nothing, and hides no filter that counts', () => {
  const all = ['exame', 'saude'].map((tipoConsulta) => ({ tipoConsulta }) as never);
  const { result } = renderHook(() => useKindFilter(all));
  act(() => result.current.touch('exame'));
  expect([result.current.isOn, result.current.filtered]).toEqual([false, all]);
  act(() => result.current.apply());
  act(() => result.current.touch('todos'));
  expect([result.current.isOn, result.current.filtered]).toEqual([true, [all[0]]]);
});
