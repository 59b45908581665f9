import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm, useWatch, type Control } from 'react-hook-form';
import { Text } from 'react-native';

import { OverlayProvider } from '../overlay/OverlayProvider';
import { DayField, PeriodField, YearDialog, type DateRange } from '.';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 12, 9) }));
afterEach(() => jest.useRealTimers());

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
const day = (date: string) => fireEvent.press(screen.getByTestId(`day-${date}`));

interface Values {
  day: string;
  period: DateRange;
}
function Kept({ control }: { control: Control<Values> }) {
  const { day: kept, period } = useWatch({ control });
  return <Text testID="kept">{`${kept} ${period?.initialDate?.dateString} ${period?.finalDate?.dateString}`}</Text>;
}
function Form() {
  const { control } = useForm<Values>({ defaultValues: { day: '' } });
  return (
    <>
      <DayField control={control} name="day" placeholder="Sessão" minDate="2026-03-05" />
      <PeriodField control={control} name="period" placeholder="Período" />
      <Kept control={control} />
    </>
  );
}
const kept = () => screen.getByTestId('kept').props.children as string;

test('a day is kept once it is confirmed, within its bounds', () => {
  render(<Form />, { wrapper: OverlayProvider });
  press('Sessão');
  expect(button('Confirmar')).toBeDisabled();
  day('2026-03-04');
  day('2026-03-13');
  expect(button('Confirmar')).toBeDisabled();
  day('2026-03-05');
  press('Confirmar');
  expect(button('Sessão, 05/03/2026')).toBeTruthy();
  press(/Sessão/);
  day('2026-03-12');
  press('Cancelar');
  expect(kept()).toBe('2026-03-05 undefined undefined');
});

test('a period needs both days; dismissing keeps the last one, clearing empties it', () => {
  render(<Form />, { wrapper: OverlayProvider });
  press('Período');
  day('2026-03-02');
  expect(button('Confirmar')).toBeDisabled();
  day('2026-03-12');
  press('Confirmar');
  press('Período, 02/03/2026 - 12/03/2026');
  day('2026-03-03');
  press('Fechar');
  expect(kept()).toBe(' 2026-03-02 2026-03-12');
  press(/Período/);
  press('Limpar');
  expect(kept()).toBe(' undefined undefined');
});

test('a year is applied as it stands or as chosen; without years there is nothing to press', () => {
  const taken: string[] = [];
  const dialog = (years: string[]) => (
    <YearDialog
      title="Ano"
      years={years}
      selectedYear="2024"
      onApply={(year) => taken.push(year)}
      onClear={(year) => taken.push(`latest ${year}`)}
      onDismiss={jest.fn()}
    />
  );
  render(dialog(['2025', '2023', '2024']), { wrapper: OverlayProvider });
  press('Aplicar');
  press('2023');
  press('Aplicar');
  press('Limpar');
  expect(taken).toEqual(['2024', '2023', 'latest 2025']);
  screen.rerender(dialog([]));
  expect(button('Limpar')).toBeDisabled();
});
