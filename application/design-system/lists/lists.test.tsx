import { notifyManager, QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { OverlayProvider } from '../overlay/OverlayProvider';
import {
  AlphabeticalList,
  ListWithSearch,
  ListWithSearchWithPagination,
  Loaded,
  LongList,
  SelectButton,
  useSelectList,
  type ListOption,
} from '.';
import { Text } from '../foundation';
import { alphabeticRows } from './rows';

notifyManager.setScheduler(queueMicrotask);

const options = (...texts: string[]) => texts.map((text, value) => ({ text, value }));
const shownRows = () => screen.queryAllByText('Selecionar').length;
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Buscar'), text);

test('every entry stands under its plain letter, digits and signs at the end', () => {
  const rows = alphabeticRows([
    'banana',
    'Ótica',
    'Abacate',
    '1º andar',
    'abóbora',
    '',
    'Água',
    ' Zona',
    'Abacate',
    '(x)',
  ]);
  expect(rows.map((row) => ('letter' in row ? `[${row.letter}]` : row.entry))).toEqual([
    ...['[A]', 'Abacate', 'Abacate', 'abóbora', 'Água'],
    ...['[B]', 'banana'],
    ...['[O]', 'Ótica'],
    ...['[Z]', ' Zona'],
    ...['[#]', '(x)', '1º andar'],
  ]);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
});

test('a row of the alphabetical list shows its own text and stays under the letter that orders it', () => {
  const onPressItem = jest.fn();
  const entry = { name: 'ULTRASSOM', short: 'us' };
  render(
    <AlphabeticalList
      dataList={[entry]}
      comparisonKey="name"
      textFormat={({ short }) => short}
      onPressItem={onPressItem}
    />,
  );
  expect(screen.getByText('U')).toBeTruthy();
  fireEvent.press(screen.getByText('Us'));
  expect(onPressItem).toHaveBeenCalledWith(entry);
});

describe('a list with search', () => {
  const places = options('CLÍNICA SÃO JOSÉ', 'HOSPITAL DO SOL', 'CLINICA DO LAGO');

  test.each([
    ['clinica', 2],
    ['SAO jo', 1],
    ['são', 1],
    ['xyz', 0],
  ])('finds by "%s" whatever the case and the accents', async (text, count) => {
    render(<ListWithSearch data={places} internalSearch />);
    expect(shownRows()).toBe(3);
    search(text);
    await waitFor(() => expect(shownRows()).toBe(count));
    expect(screen.queryAllByText('Nenhum resultado encontrado')).toHaveLength(count ? 0 : 1);
  });

  test('leaves the rows to a caller that searches by itself', () => {
    const onSearch = jest.fn();
    render(<ListWithSearch data={places} onSearch={onSearch} />);
    search('xyz');
    expect(onSearch).toHaveBeenCalledWith('xyz');
    expect(shownRows()).toBe(3);
    expect(screen.queryByText('Nenhum resultado encontrado')).toBeNull();
  });

  test('tells a failure from a wait and from an empty list', () => {
    const onRetry = jest.fn();
    const { rerender } = render(<ListWithSearch data={undefined} error onRetry={onRetry} />);
    fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
    expect(onRetry).toHaveBeenCalledTimes(1);
    expect(screen.queryByLabelText('Buscar')).toBeNull();
    rerender(<ListWithSearch data={undefined} error loading />);
    expect(screen.getByText('Carregando...')).toBeTruthy();
    rerender(<ListWithSearch data={[]} />);
    expect(screen.getByText('Nenhum resultado encontrado')).toBeTruthy();
  });
});

test('a paged list asks for more at its end, and an empty page is a failure until something is searched', () => {
  const onPageForward = jest.fn();
  const onSearch = jest.fn();
  const list = (data: ListOption[], requestError?: boolean) => (
    <ListWithSearchWithPagination
      {...{ data, requestError, onPageForward, onSearch }}
      emptyStateDescription="Tente outro nome"
    />
  );
  const { rerender } = render(list(options('A', 'B')));
  fireEvent(screen.getByText('A'), 'endReached', { distanceFromEnd: 0.4 });
  expect(onPageForward.mock.calls).toEqual([[]]);
  rerender(list([]));
  expect(screen.getByText('Não foi possível carregar as informações')).toBeTruthy();
  search('x');
  rerender(list([], true));
  expect(screen.getByText('Não foi possível carregar as informações')).toBeTruthy();
  rerender(list([], false));
  expect(screen.getByText('Tente outro nome')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Limpar busca' }));
  expect(onSearch.mock.calls).toEqual([['x'], ['']]);
});

test('choosing from a select field writes the whole entry and closes the list', async () => {
  const calls: string[] = [];
  let read = (): unknown => undefined;
  function Form() {
    const { control, getValues } = useForm<{ bank?: ListOption }>();
    read = () => getValues('bank');
    return (
      <SelectButton
        control={control}
        name="bank"
        placeholder="Banco"
        listData={[{ text: 'BANCO DO LAGO', value: 0, agency: '12' }]}
        onOpen={() => calls.push('open')}
        onChangeProp={() => calls.push(`holds ${JSON.stringify(read())}`)}
        onCloseCallback={() => calls.push('closed')}
      />
    );
  }
  render(<Form />, { wrapper: OverlayProvider });
  fireEvent.press(screen.getByRole('button', { name: 'Banco' }));
  fireEvent.press(screen.getByText('Banco do Lago'));
  expect(calls).toEqual(['open', 'holds {"text":"BANCO DO LAGO","value":0,"agency":"12"}', 'closed']);
  await waitFor(() => expect(screen.queryByLabelText('Buscar')).not.toBeOnTheScreen());
  expect(screen.getByRole('button', { name: 'Banco, Banco do Lago' })).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'Banco, Banco do Lago' }));
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(calls.slice(3)).toEqual(['open', 'closed']);
});

test('a failure offers another try; what is there stays when asking anew fails', async () => {
  const answer = jest.fn<Promise<string>, []>().mockRejectedValueOnce(new Error('500')).mockResolvedValueOnce('Ana');
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  function Name() {
    return <Loaded query={useQuery({ queryKey: ['name'], queryFn: answer })}>{(name) => <Text>{name}</Text>}</Loaded>;
  }
  render(
    <QueryClientProvider client={client}>
      <Name />
    </QueryClientProvider>,
  );
  expect(screen.getByText('Carregando...')).toBeTruthy();
  fireEvent.press(await screen.findByRole('button'));
  expect(await screen.findByText('Ana')).toBeTruthy();
  answer.mockRejectedValueOnce(new Error('500'));
  await act(() => client.refetchQueries());
  expect(answer).toHaveBeenCalledTimes(3);
  expect(screen.getByText('Ana')).toBeTruthy();
  client.clear();
});

test.each([
  ['fill less than the window', 300, 1],
  ['fill it', 5000, 0],
  ['lie under another screen of a browser', 0, 0],
])('rows that %s (%d points) make the list load on %d times', (_, height, times) => {
  const loadMore = jest.fn();
  render(
    <LongList testID="list" data={['Ana']} renderItem={({ item }) => <Text>{item}</Text>} onEndReached={loadMore} />,
  );
  act(() => screen.getByTestId('list').props.onContentSizeChange(390, height));
  expect(loadMore).toHaveBeenCalledTimes(times);
});

test('a long list draws the rows anew that have changed', () => {
  const drawn: string[] = [];
  const draw = ({ item }: { item: string }) => {
    drawn.push(item);
    return <Text>{item}</Text>;
  };
  const list = (names: string[], extraData?: string) => (
    <LongList data={names} extraData={extraData} renderItem={draw} ListHeaderComponent={<Text>{names.length}</Text>} />
  );
  const { rerender } = render(list(['Ana', 'Bia']));
  rerender(list(['Ana', 'Caio']));
  expect(drawn.join(' ')).toBe('Ana Bia Caio');
  rerender(list(['Ana', 'Caio'], 'chosen'));
  expect(drawn.join(' ')).toBe('Ana Bia Caio Ana Caio');
});

test('a list to choose from that comes empty can be asked for again', async () => {
  const answers = [[], options('HELENA PRADO')];
  const load = () => Promise.resolve({ items: answers.shift() ?? [], total: 1 });
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  function Form() {
    const { control } = useForm<{ patient?: ListOption }>();
    return (
      <SelectButton control={control} name="patient" placeholder="Paciente" {...useSelectList(['people'], load)} />
    );
  }
  render(
    <QueryClientProvider client={client}>
      <Form />
    </QueryClientProvider>,
    { wrapper: OverlayProvider },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Paciente' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));
  expect(await screen.findByText('Helena Prado')).toBeTruthy();
  client.clear();
});
