/*
 * Runs the tabs in a real navigation container and checks lazy loading, kept state, focus and
 * going back, and then the navigator without its buttons. Each page shows a counter, so a page
 * that was mounted anew would give itself away by starting at 0.
 */
import { createNavigationContainerRef, NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCallback, useState } from 'react';
import { Text } from 'react-native';

import { createTopTabs } from '.';

const Tabs = createTopTabs<{ First: undefined; Second: undefined }>();
/**
 * Collects the names of pages as they gain focus. It is never emptied, so a test that ran before
 * the first one would spoil its exact comparison.
 */
const seen: string[] = [];

function Page({ name }: { name: string }) {
  // `useCallback` keeps the effect from running again on each render, and `void` keeps the number
  // that `push` returns from being taken for a cleanup.
  useFocusEffect(useCallback(() => void seen.push(name), [name]));
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${name} ${count}`}</Text>;
}
const First = () => <Page name="first" />;
const Second = () => <Page name="second" />;

const ref = createNavigationContainerRef<{ First: undefined; Second: undefined }>();
const tabs = (hidesTabs = false) => (
  <NavigationContainer ref={ref}>
    <Tabs.Navigator hidesTabs={hidesTabs}>
      <Tabs.Screen name="First" component={First} options={{ title: 'Agendamentos' }} />
      <Tabs.Screen name="Second" component={Second} options={{ title: 'Histórico' }} />
    </Tabs.Navigator>
  </NavigationContainer>
);

test('a tab loads when it is first opened, stays as it was left, and going back leaves them all', () => {
  render(tabs());
  expect(screen.queryByText('second 0')).toBeNull();
  // Raises the counter to 1, the mark looked for after coming back.
  fireEvent.press(screen.getByText('first 0'));

  fireEvent.press(screen.getByRole('tab', { name: 'Histórico' }));
  expect(screen.getByRole('tab', { name: 'Histórico', selected: true })).toBeTruthy();
  expect(screen.getByText('second 0')).toBeTruthy();
  // The first page is still mounted here, so hidden elements have to be left out of the search.
  expect(screen.queryByText('first 1', { includeHiddenElements: false })).toBeNull();
  expect(ref.canGoBack()).toBe(false);

  fireEvent.press(screen.getByRole('tab', { name: 'Agendamentos' }));
  expect(screen.getByText('first 1')).toBeTruthy();
  expect(seen).toEqual(['first', 'second', 'first']);
});

test('without its buttons the open tab stays, and routes can still be opened by name', () => {
  render(tabs(true));
  expect(screen.queryByRole('tab')).toBeNull();
  // `hidesTabs` takes away the buttons and the swipe, while the router goes on answering
  // `navigate`.
  act(() => ref.navigate('Second'));
  expect(screen.getByText('second 0')).toBeTruthy();
});
