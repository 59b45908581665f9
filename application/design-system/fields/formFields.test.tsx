import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from 'react-native';

import { Field } from './FormFields';

const rules = { minLength: { value: 5, message: 'Faltam letras' } };

function Form() {
  const form = useForm({ defaultValues: { city: '' }, mode: 'onChange' });
  form.register('city', rules);
  return (
    <FormProvider {...form}>
      <Field name="city" label="Cidade" rules={rules} />
      <Text onPress={() => void form.handleSubmit(() => undefined)()}>Enviar</Text>
    </FormProvider>
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Cidade'), text);
const fault = () => screen.queryByText('Faltam letras');

test('a fault shows when the member pauses, and at once after a press on the button', async () => {
  jest.useFakeTimers();
  render(<Form />);
  type('For');
  await pass(500);
  expect(fault()).toBeNull();
  await pass(600);
  expect(fault()).toBeTruthy();

  type('Fort');
  await pass(10);
  expect(fault()).toBeNull();
  fireEvent.press(screen.getByText('Enviar'));
  await pass(10);
  expect(fault()).toBeTruthy();
  type('Fo');
  await pass(10);
  expect(fault()).toBeNull();
  jest.useRealTimers();
});
