import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, Keyboard, KeyboardAvoidingView, Platform, ScrollView, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullScreen } from '../lists/FullScreen';
import { FooterBox } from './FooterBox';
import Layout, { type LayoutProps } from './Layout';
import { RoomAbove } from './roomAbove';
import { bringFieldIntoSight } from './sight';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));

beforeEach(() => jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 47, right: 0, bottom: 34, left: 0 }));
afterEach(() => jest.restoreAllMocks());

const show = (props: LayoutProps) => render(<Layout {...props}>{props.children ?? <Text>conteúdo</Text>}</Layout>);
const names = () =>
  ['Filtrar / ordenar', 'Voltar ao topo', 'Reportar erro'].filter((name) => screen.queryByRole('button', { name }));
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y } } });

test.each<[string, LayoutProps, string[]]>([
  ['none asked for', { scrollFabSectionList: true, reportBugFab: true, reportFabPress: jest.fn() }, []],
  ['general', { generalFab: true, generalFabOptions: { title: '' } }, ['Filtrar / ordenar']],
  ['a bug button without an action', { scrollFab: true, reportBugFab: true }, []],
  [
    'a list far down, and bugs',
    { scrollFab: true, scrollFabSectionList: true, reportBugFab: true, reportFabPress: jest.fn() },
    ['Voltar ao topo', 'Reportar erro'],
  ],
])('floating buttons: %s', (_, props, expected) => {
  show(props);
  expect(names()).toEqual(expected);
});

test('far down, who turns upwards gets a way back to the top; it takes the list along that the screen names', () => {
  const scrollToOffset = jest.fn();
  show({ scrollFab: true, flatListRef: { current: { scrollToOffset } } });
  scrollTo(600);
  expect(names()).toEqual([]);
  scrollTo(500);
  fireEvent.press(screen.getByLabelText('Voltar ao topo'));
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: true });
  scrollTo(200);
  expect(names()).toEqual([]);
});

test.each([
  [{}, { paddingBottom: 54 }],
  [{ scrollFab: true }, { paddingBottom: 106 }],
  [{ scrollFab: true, emptyStateCentralize: true }, { flexGrow: 1 }],
])('room below the content with %j', (props, expected) => {
  show({ ...props, externalScrollRef: createRef<ScrollView>() });
  const style = [screen.UNSAFE_getByType(ScrollView).props.contentContainerStyle].flat(3).filter(Boolean);
  expect(Object.assign({}, ...style)).toEqual(expected);
});

test.each([
  ['ios', undefined, [34, undefined, 34]],
  ['ios', { hideIosBottomSpace: false }, [34, 34, 34]],
  ['android', undefined, [34, 34, 34]],
] as const)('the footer on %s with %j while the keyboard comes and goes', (os, footerOptions, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const notices: Record<string, () => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    if (os === 'ios') notices[name] = listener as () => void;
    return { remove: jest.fn() } as unknown as ReturnType<typeof Keyboard.addListener>;
  });
  show({ footer: <Text>rodapé</Text>, footerOptions });
  const room = () => {
    const safeArea = screen.getByText('rodapé').parent?.parent?.parent?.parent;
    return Object.assign({}, ...[safeArea?.props.style].flat(3)).paddingBottom;
  };
  const seen = [room()];
  for (const name of ['keyboardWillShow', 'keyboardWillHide']) {
    act(() => notices[name]?.());
    seen.push(room());
  }
  expect(seen).toEqual(expected);
});

test.each([
  ['a small phone', 568, 1, false],
  ['a phone with letters twice as large', 844, 2, false],
  ['a usual phone', 780, 1, true],
])('on %s the footer scrolls with the content if the keyboard leaves it no room', (_, height, fontScale, isFixed) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height, fontScale, scale: 3 });
  const listen = jest.spyOn(Keyboard, 'addListener');
  show({ footer: <Text>rodapé</Text> });
  act(() => listen.mock.calls.forEach(([name, tell]) => name.endsWith('Show') && tell({} as never)));
  const scrolled = screen.UNSAFE_getByType(ScrollView).findAllByType(FooterBox);
  expect(scrolled).toHaveLength(isFixed ? 0 : 1);
});

test.each([
  ['fills the window', 0, 0, 844],
  ['stands below the header of its stack', 0, 103, 741],
  ['stands in a tab, below header and tabs', 151, 0, 693],
])('the keyboard takes no more than its own room where the screen %s', async (_, above, y, height) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const listen = jest.spyOn(Keyboard, 'addListener');
  render(<Layout />, { wrapper: ({ children }) => <RoomAbove value={above}>{children}</RoomAbove> });
  const frame = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View).props;
  const layout = { x: 0, y, width: 390, height };
  await act(async () => frame().onLayout({ persist() {}, nativeEvent: { layout } }));
  const comes = listen.mock.calls.flatMap(([name, listener]) => (name === 'keyboardWillShow' ? [listener] : []));
  await act(async () => comes.forEach((listener) => listener({ endCoordinates: { screenY: 544 } } as never)));
  const { paddingBottom } = Object.assign({}, ...[frame().style].flat(3));
  expect(above + y + height - paddingBottom).toBe(544);
});

test.each([
  ['far below the keyboard', 0, 700, [{ y: 546, animated: true }]],
  ['behind it by a little', 400, 640, [{ y: 486, animated: true }]],
  ['in sight', 400, 500, []],
  ['above it, as what stood over it is gone', 400, 380, [{ y: 356, animated: true }]],
])('a field %s, as the keyboard has taken its room', async (_, scrolled, top, moves) => {
  let slip = 300;
  const place = (y: number, height: number) => ({
    measureInWindow: (tell: (...numbers: number[]) => void) => tell(0, y, 390, height),
  });
  const list = {
    getNativeScrollRef: () => place(100, 300),
    getInnerViewRef: () => ({
      measureInWindow: (tell: (...numbers: number[]) => void) => tell(0, 100 - scrolled - slip, 390, 2000),
    }),
    scrollTo: jest.fn(),
  };
  const field = { measureLayout: (_page: unknown, tell: (...numbers: number[]) => void) => tell(0, top, 390, 50) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const brought = bringFieldIntoSight(list as unknown as ScrollView);
  // What comes or goes with the focus takes its place only now.
  slip = 0;
  await brought;
  expect(list.scrollTo.mock.calls.flat()).toEqual(moves);
});

test('each page looks for the field that the keyboard came for', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const look = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  show({});
  const shrinks = () => fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout');
  shrinks();
  expect(look).not.toHaveBeenCalled();
  act(() => listen.mock.calls.forEach(([name, tell]) => name === 'keyboardWillShow' && tell({} as never)));
  shrinks();
  expect(look).toHaveBeenCalledTimes(1);
});

test('a page beneath a list leaves the field to the list, whose own page looks for it', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const look = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  const list = (
    <FullScreen visible onRequestClose={jest.fn()}>
      <Layout />
    </FullScreen>
  );
  show({ children: list });
  act(() => listen.mock.calls.forEach(([name, tell]) => name === 'keyboardWillShow' && tell({} as never)));
  const [beneath, above] = screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.onLayout);
  fireEvent(beneath!, 'layout');
  expect(look).not.toHaveBeenCalled();
  fireEvent(above!, 'layout');
  expect(look).toHaveBeenCalledTimes(1);
});

test('what is sent cannot be changed meanwhile', () => {
  const change = jest.fn();
  const form = (isBusy: boolean) => (
    <Layout disableScrollView isBusy={isBusy} footer={<Text onPress={change}>Cancelar</Text>}>
      <Text onPress={change}>Alterar</Text>
    </Layout>
  );
  const { rerender } = render(form(true));
  fireEvent.press(screen.getByText('Alterar', { includeHiddenElements: true }));
  expect(change).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Cancelar'));
  rerender(form(false));
  fireEvent.press(screen.getByText('Alterar'));
  expect(change).toHaveBeenCalledTimes(2);
});

test('the hint of the bug button stays for ten seconds', () => {
  jest.useFakeTimers();
  show({ scrollFab: true, reportBugFab: true, reportFabPress: jest.fn() });
  expect(screen.getByText('Reportar erro')).toBeTruthy();
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.queryByText('Reportar erro')).toBeNull();
  jest.useRealTimers();
});
