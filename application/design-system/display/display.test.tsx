import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DynamicThemeProvider } from '../theme';
import { AccordionBasic, CardListItem, Shortcut } from '.';
import { breakTitle } from './Shortcut';
import { formatDateOnly, formatDateTimeline, formatDateWithDayWeek } from './timelineDates';
import { Text } from '../foundation/Text';

test.each([
  ['10/05/2024 14:30', '10/05/2024'],
  [' 10/05/2024 ', '10/05/2024'],
  ['2024-05-10', '10/05/2024'],
  ['2024-05-10T14:30:00', '10/05/2024'],
  ['2024-05-10T00:00:00.000Z', '10/05/2024'],
  ['', ''],
  ['31/02/2024', undefined],
  ['ontem', undefined],
])('the date of a history, from "%s"', (text, shown) => expect(formatDateTimeline(text)).toBe(shown));

test('dates with their weekday', () => {
  expect(formatDateOnly('10/05/2024 09:00')).toBe('10/05/2024 (sexta-feira)');
  expect(formatDateOnly('10/05/2024 09:00:00')).toBe('10/05/2024 (sexta-feira)');
  expect(formatDateOnly('10/05/2024')).toBe('-');
  expect(formatDateWithDayWeek('10/05/2024 14:30')).toBe('10/05/2024 às 14:30 (sexta-feira)');
});

test.each([
  ['Agendar consulta', 1, 'Agendar \nconsulta'],
  ['Consulta/exame', 1, 'Consulta/\nexame'],
  ['Ajuda', 1, '\nAjuda'],
  ['Rede médica', 2, 'Rede \nmédica'],
  ['Dúvidas?', 2, 'Dúvidas?'],
] as const)('the lines of the tile "%s"', (title, type, lines) => expect(breakTitle(title, type)).toBe(lines));

test('a tile shows that it works, also after another press; it ignores a second tap and recovers from a failure', async () => {
  jest.useFakeTimers();
  let fail: (error: Error) => void = () => undefined;
  const onPress = jest.fn(() => new Promise<void>((_, reject) => (fail = reject)));
  render(<Shortcut item={{ icon: 'reload', title: 'Agendar consulta', onPress }} />, { wrapper: DynamicThemeProvider });
  const tile = screen.getByRole('button', { name: 'Agendar consulta' });
  fireEvent.press(tile);
  fireEvent.press(tile);
  await act(async () => undefined);
  expect(onPress).toHaveBeenCalledTimes(1);
  onPress.mockResolvedValueOnce();
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(tile);
  await act(async () => undefined);
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(tile).toBeBusy();
  await act(async () => fail(new Error('sem resposta')));
  expect(tile).not.toBeBusy();
  jest.useRealTimers();
});

test('a row with a second way offers both', () => {
  const [onPress, onPressLearnMore] = [jest.fn(), jest.fn()];
  render(<CardListItem text="Hemograma" showLearnMore {...{ onPress, onPressLearnMore }} />);
  fireEvent.press(screen.getByRole('button', { name: /Saber mais/ }));
  expect([onPress, onPressLearnMore].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  fireEvent.press(screen.getByLabelText('Hemograma'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a section keeps what it holds while closed', () => {
  render(
    <AccordionBasic title="Pergunta">
      <Text>Resposta</Text>
    </AccordionBasic>,
    { wrapper: DynamicThemeProvider },
  );
  expect(screen.getByText('Resposta')).not.toBeVisible();
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText('Resposta')).toBeVisible();
});
