import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Text } from 'react-native';

import { Modal } from '../overlay/Modal';
import { OverlayProvider } from '../overlay/OverlayProvider';
import { CustomHeader } from './CustomHeader';

jest.useFakeTimers();

/** The titles that phones have led the screen reader to since the last look. */
const led = () => {
  act(() => void jest.advanceTimersByTime(1000));
  const { mock } = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
  return mock.calls.splice(0).map(([view]) => (view as unknown as { props: { children: unknown } }).props.children);
};

test('the screen reader is led to the title of what comes to the front, and of a dialog that goes on in place', () => {
  const Stack = createNativeStackNavigator<{ Bills: undefined; Bill: undefined }>();
  const ref = createNavigationContainerRef<{ Bills: undefined; Bill: undefined }>();
  let ask = (_title?: string) => {};
  const Bills = () => <CustomHeader title="Boletos" />;
  function Bill() {
    const [title, setTitle] = useState<string>();
    ask = setTitle;
    return (
      <>
        <CustomHeader title="Boleto" />
        <Modal visible={title !== undefined} title={title}>
          <Text>R$ 486,90</Text>
        </Modal>
      </>
    );
  }
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Bills" component={Bills} />
        <Stack.Screen name="Bill" component={Bill} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: OverlayProvider },
  );
  expect(led()).toEqual(['Boletos']);
  act(() => ref.navigate('Bill'));
  expect(led()).toEqual(['Boleto']);
  act(() => ask('Pagar boleto?'));
  expect(led()).toEqual(['Pagar boleto?']);
  act(() => ask('Boleto pago'));
  expect(led()).toEqual(['Boleto pago']);
  act(() => ask());
  expect(screen.queryByText('Boleto pago')).toBeNull();
  act(() => ref.goBack());
  expect(led()).toEqual(['Boletos']);
});
