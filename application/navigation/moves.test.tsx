import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createFlow } from '@/design-system';

import { goBack, goTo, useBackGuard } from './moves';
import { navigationRef } from './place';

const Stack = createNativeStackNavigator<ParamListBase>();
const flow = createFlow<{ step: number }>();
const onPhoneBack = jest.fn();

function Step() {
  useBackGuard(onPhoneBack);
  const keep = flow.useKeep();
  const step = flow.useKnown((known) => known.step);
  return <Text onPress={() => keep({ step: step + 1 })}>{`step ${step}`}</Text>;
}
const Booking = () => <flow.Flow steps={{ Step: { Screen: Step } }} known={() => ({ step: 1 })} />;

const idOf = ({ params }: { params?: object }) => (params as { booking?: string } | undefined)?.booking;

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Start">{() => <Text>start</Text>}</Stack.Screen>
        <Stack.Screen name="Booking" component={Booking} getId={idOf} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a flow with a new id begins anew, without one the open flow goes on', async () => {
  await act(() => goTo('Booking', undefined, { booking: '1' }));
  await act(() => screen.getByText('step 1').props.onPress());
  await act(() => goTo('Booking'));
  expect(screen.getByText('step 2')).toBeVisible();
  await act(() => goTo('Booking', undefined, { booking: '2' }));
  expect(screen.getByText('step 1')).toBeVisible();
});

test("the phone's way back is the screen's own; the app's moves go through", async () => {
  await act(() => goTo('Booking'));
  await act(() => navigationRef.goBack());
  expect(onPhoneBack).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Step');
  await act(() => goBack());
  expect(onPhoneBack).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Start');
});
