import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, ScrollView, StyleSheet, Text, View } from 'react-native';

import { appWidth } from '../../foundation/appWidth';
import { Carousel, type CarouselProps } from './Carousel';

jest.useFakeTimers();

const step = appWidth - 24;
const heights = { a: 100, b: 200, c: 160 };
type Name = keyof typeof heights;

const onSnapToItem = jest.fn();
function open(data: Name[], props: Partial<CarouselProps<Name>> = {}) {
  onSnapToItem.mockClear();
  render(
    <Carousel
      data={data}
      renderComponent={(name) => <Text>{name}</Text>}
      onSnapToItem={onSnapToItem}
      initialAnimateHeight={50}
      {...props}
    />,
  );
}
const list = () => screen.UNSAFE_getByType(ScrollView);
const swipe = (pages: number) =>
  fireEvent.scroll(list(), { nativeEvent: { contentOffset: { x: pages * step, y: 0 } } });
const measure = (name: Name, own = heights[name]) =>
  fireEvent(screen.getByText(name).parent!.parent!, 'layout', { nativeEvent: { layout: { height: own } } });
const height = () => StyleSheet.flatten(screen.UNSAFE_getAllByType(View)[1]!.props.style).height;

test('the height goes along with the item shown, once all are measured', () => {
  open(['a', 'b', 'c']);
  measure('a');
  measure('b');
  expect(height()).toBe(50);
  measure('c');
  expect(height()).toBe(100 + 2 + 16);
  swipe(0.5);
  expect(height()).toBe(150 + 2 + 16);
  swipe(2);
  expect(height()).toBe(160 + 2 + 16);
  // A browser says so of a screen that another one covers.
  measure('c', 0);
  expect(height()).toBe(160 + 2 + 16);
});

test('one item is as high as it is; the highest one counts where that is asked for', () => {
  open(['a']);
  measure('a');
  expect(height()).toBe(102);
  screen.unmount();

  open(['a', 'b', 'c'], { largestHeight: true });
  measure('b');
  expect(height()).toBe(202);
});

test('the next page counts once most of it shows', () => {
  open(['a', 'b', 'c']);
  swipe(0.59);
  expect(onSnapToItem).not.toHaveBeenCalled();
  swipe(0.61);
  swipe(1);
  expect(onSnapToItem.mock.calls).toEqual([[1]]);
});

test('moves on by itself while it is in view, from the last to the first, and waits while it is touched or has the focus', () => {
  open(['a', 'b'], { autoPlay: true, loop: true });
  let top = 0;
  const measureInWindow = (tell: (...box: number[]) => void) => tell(0, top, 300, 200);
  jest.spyOn(list().instance, 'getNativeScrollRef').mockReturnValue({ measureInWindow });
  const scrollTo = jest.spyOn(list().instance, 'scrollTo');
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  fireEvent(list(), 'touchStart');
  wait(10_000);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list(), 'touchEnd');
  fireEvent(list(), 'focus');
  swipe(0);
  wait(10_000);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list(), 'blur');
  wait(4000);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: step, animated: true });
  swipe(1);
  wait(3999);
  expect(scrollTo).toHaveBeenCalledTimes(1);
  wait(1);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });

  top = -200;
  wait(8000);
  expect(scrollTo).toHaveBeenCalledTimes(2);
  top = 0;
  wait(4000);
  expect(scrollTo).toHaveBeenCalledTimes(3);
});

test('stands still while the phone reads the screen out', async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  open(['a', 'b'], { autoPlay: true });
  await act(async () => {});
  const look = jest.spyOn(list().instance, 'getNativeScrollRef').mockClear();
  act(() => void jest.advanceTimersByTime(10_000));
  expect(look).not.toHaveBeenCalled();
});
