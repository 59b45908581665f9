import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createContext, createRef, useContext, useEffect, useState } from 'react';
import { BackHandler, ScrollView, Text } from 'react-native';

import { Button } from '../foundation/Button';
import { BottomDrawer, type BottomDrawerHandle } from './BottomDrawer';
import { Modal } from './Modal';
import { OverlayProvider } from './OverlayProvider';
import { SideDrawer, type SideDrawerHandle } from './SideDrawer';
import { ToastProvider, useToast } from './Toast';

const Member = createContext('nobody');
const Name = () => <Text>member {useContext(Member)}</Text>;

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
const listeners: BackListener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});
/** Like the phone: the listener added last is asked first, until one answers true. */
function back() {
  let taken = false;
  act(() => {
    taken = [...listeners].reverse().some((listener) => listener({} as Parameters<BackListener>[0]));
  });
  return taken;
}

test('back closes the top dialog only, and dialogs see the context they are written in', () => {
  function Screen() {
    const [open, setOpen] = useState([true, true]);
    return (
      <Member value="Ana">
        <Modal visible={!!open[0]} onDismiss={() => setOpen([false, false])}>
          <Name />
        </Modal>
        <Modal visible={!!open[1]} onDismiss={() => setOpen([true, false])}>
          <Text>second</Text>
        </Modal>
      </Member>
    );
  }
  render(<Screen />, { wrapper: OverlayProvider });
  back();
  expect(screen.queryByText('second')).toBeNull();
  expect(screen.getByText('member Ana')).toBeTruthy();
  back();
  expect(screen.queryByText('member Ana')).toBeNull();
  expect(back()).toBe(false);
});

test("while another screen is in front, its back is not the dialog's", () => {
  const Stack = createNativeStackNavigator<{ First: undefined; Second: undefined }>();
  const ref = createNavigationContainerRef<{ First: undefined; Second: undefined }>();
  const onDismiss = jest.fn();
  const First = () => <Modal visible onDismiss={onDismiss} />;
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Name} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: OverlayProvider },
  );
  act(() => ref.navigate('Second'));
  back();
  expect(ref.getCurrentRoute()?.name).toBe('First');
  expect(onDismiss).not.toHaveBeenCalled();
  back();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a dialog that cannot be dismissed stays on a tap outside and on back, but its close icon works', () => {
  const onDismiss = jest.fn();
  render(<Modal visible title="Aviso" dismissable={false} onDismiss={onDismiss} />, { wrapper: OverlayProvider });
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(back()).toBe(true);
  expect(onDismiss).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a bottom drawer opens and closes by its handle, by back and, unless told otherwise, by a tap outside', async () => {
  const drawer = createRef<BottomDrawerHandle>();
  const calls: string[] = [];
  const content = (closeOnOverlayTap?: boolean) => (
    <BottomDrawer
      modalRef={drawer}
      closeOnOverlayTap={closeOnOverlayTap}
      onOverlayPress={() => calls.push('outside')}
      onClose={() => calls.push('close')}
      onClosed={() => calls.push('closed')}
      HeaderComponent={<Text>title</Text>}
      FooterComponent={<Text>confirm</Text>}
    >
      <Text>body</Text>
    </BottomDrawer>
  );
  const { rerender } = render(content(), { wrapper: OverlayProvider });
  expect(screen.queryByText('body')).toBeNull();
  const open = async () => {
    act(() => drawer.current?.open());
    await screen.findByText('body');
  };

  await open();
  expect(screen.getByText('title')).toBeTruthy();
  expect(screen.getByText('confirm')).toBeTruthy();
  act(() => drawer.current?.close());
  await waitFor(() => expect(screen.queryByText('body')).not.toBeOnTheScreen());
  expect(calls.splice(0)).toEqual(['close', 'closed']);

  await open();
  back();
  await waitFor(() => expect(screen.queryByText('body')).not.toBeOnTheScreen());
  calls.length = 0;

  rerender(content(false));
  await open();
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(screen.getByText('body')).toBeTruthy();
  expect(calls.splice(0)).toEqual(['outside']);

  // in one go: the drawer that was asked for last is the one that shows
  act(() => {
    drawer.current?.close();
    drawer.current?.open();
  });
  await waitFor(() => expect(calls).toEqual(['close', 'closed']));
  expect(await screen.findByText('body')).toBeTruthy();
});

test.each([
  ['pulled beyond its top', 0, -80, 0, 1],
  ['pulled quickly from its top', 0, 0, 2, 1],
  ['that gives way a little', 0, -20, 0.1, 0],
  ['scrolled back to its top', 300, 0, 2, 0],
])('phones keep the finger for what scrolls; a long drawer %s', (_, begin, end, velocity, closed) => {
  const drawer = createRef<BottomDrawerHandle>();
  const onClose = jest.fn();
  render(<BottomDrawer modalRef={drawer} onClose={onClose} />, { wrapper: OverlayProvider });
  act(() => drawer.current?.open());
  const body = screen.UNSAFE_getByType(ScrollView);
  fireEvent(body, 'scrollBeginDrag', { nativeEvent: { contentOffset: { y: begin } } });
  fireEvent(body, 'scrollEndDrag', { nativeEvent: { contentOffset: { y: end }, velocity: { y: velocity } } });
  expect(onClose).toHaveBeenCalledTimes(closed);
});

test('a side drawer keeps its content and takes the back button only while it is open', () => {
  const drawer = createRef<SideDrawerHandle>();
  const mounted = jest.fn();
  const onClose = jest.fn();
  function Content() {
    useEffect(mounted, []);
    return <Text>profile</Text>;
  }
  render(
    <SideDrawer ref={drawer} label="Meu perfil" onClose={onClose}>
      <Content />
    </SideDrawer>,
    { wrapper: OverlayProvider },
  );
  expect(back()).toBe(false);
  act(() => drawer.current?.open());
  expect(back()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('the second half of a double tap does not press what the first one brought; any other press counts', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const page = (isOpen: boolean) => (
    <>
      <Button onPress={onPress}>behind</Button>
      <Modal visible={isOpen} title="Aviso">
        <Button onPress={onPress}>within</Button>
      </Modal>
    </>
  );
  const pressAt = (pageX: number, pageY: number, text: string, timestamp = NaN) => {
    const nativeEvent = { pageX, pageY, timestamp };
    fireEvent(screen.getByTestId('taps'), 'startShouldSetResponderCapture', { nativeEvent });
    fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));
    const count = onPress.mock.calls.length;
    onPress.mockClear();
    return count;
  };
  const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
  render(page(false), { wrapper: OverlayProvider });
  wait(300);
  expect(pressAt(200, 700, 'behind')).toBe(1);
  screen.rerender(page(true));
  wait(150);
  expect(pressAt(205, 690, 'within')).toBe(0);
  expect(pressAt(100, 300, 'within')).toBe(1);
  wait(110);
  expect(pressAt(100, 300, 'within')).toBe(1);

  // What closes brings what lies beneath, from the moment when it begins to.
  screen.rerender(page(false));
  expect(pressAt(100, 300, 'behind')).toBe(0);
  wait(260);
  expect(pressAt(100, 300, 'behind', 5000)).toBe(1);

  // A slow phone hears of the second half when it is done with the first.
  screen.rerender(page(true));
  wait(900);
  expect(pressAt(100, 300, 'within', 5200)).toBe(0);
  expect(pressAt(100, 300, 'within', 5650)).toBe(1);
  jest.useRealTimers();
});

describe('toast', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('shows one message at a time, the latest, for its own time', () => {
    function Screen() {
      const { createToast } = useToast();
      return ['first', 'second', 'third'].map((title) => (
        <Text key={title} onPress={() => createToast({ title, duration: 2000 })}>
          ask for {title}
        </Text>
      ));
    }
    render(<Screen />, { wrapper: ToastProvider });
    const ask = (title: string) => fireEvent.press(screen.getByText(`ask for ${title}`));
    ask('first');
    act(() => jest.advanceTimersByTime(1500));
    ask('second');
    expect(screen.queryByText('first')).toBeNull();
    act(() => jest.advanceTimersByTime(2299));
    expect(screen.getByText('second')).toBeTruthy();
    act(() => jest.advanceTimersByTime(1));
    expect(screen.queryByText('second')).toBeNull();
    ask('third');
    expect(screen.getByText('third')).toBeTruthy();
  });

  test('needs its provider', () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const Screen = () => (useToast(), null);
    expect(() => render(<Screen />)).toThrow('useToast must be used within a ToastProvider.');
  });
});
