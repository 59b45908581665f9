import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Controller, useForm, type Control, type DefaultValues, type FieldValues } from 'react-hook-form';
import { Text } from 'react-native';

import { Mask } from '@/core/utils';

import {
  Checkbox,
  CodeInput,
  ControlledInput,
  ControlledRadioButtonChip,
  ControlledRadioButtonText,
  ControlledTextField,
  InputPassword,
  SliderV2,
  TextButton,
} from '.';

/** Draws fields of a form and gives the function that reads what the form holds. */
function renderForm<Values extends FieldValues>(
  defaultValues: DefaultValues<Values>,
  draw: (control: Control<Values>) => React.ReactNode,
) {
  const form = { read: (): Values => ({}) as Values };
  function Form() {
    const { control, getValues } = useForm<Values>({ defaultValues });
    form.read = getValues;
    return draw(control);
  }
  render(<Form />);
  return () => form.read();
}

afterEach(() => jest.useRealTimers());

describe('text fields', () => {
  test('the form keeps what was typed, the field shows it through the mask', () => {
    const read = renderForm({ phone: '11987654321', agency: '', login: '' }, (control) => (
      <>
        <ControlledInput control={control} name="phone" label="Celular" mask={Mask.phone} />
        <ControlledInput control={control} name="agency" label="Agência" mask={Mask.numbers} />
        <ControlledTextField control={control} name="login" label="CPF" mask="cpf" />
      </>
    ));
    expect(screen.getByLabelText('Celular').props.value).toBe('(11) 98765-4321');
    fireEvent.changeText(screen.getByLabelText('CPF'), '12345678901');
    expect(screen.getByLabelText('CPF').props.value).toBe('123.456.789-01');
    // a letter that the mask hides is not sent behind the member's back
    fireEvent.changeText(screen.getByLabelText('Agência'), '12a');
    expect(read()).toEqual({ phone: '11987654321', agency: '12', login: '12345678901' });
  });

  // Each text is what the phone tells after one key, or after something was pasted.
  test.each([
    ['typed', ['0,003', '0,035', '0,350', '3,500', '35,000'], '350,00'],
    ['typed quicker than it shows', ['0,003', '0,0035', '0,00350'], '3,50'],
    ['pasted', ['0,00350'], '350,00'],
    ['pasted over another', ['0,005', 'R$ 1.234,5'], '1.234,50'],
    ['pasted as machines write it', ['0,001234.56'], '1.234,56'],
    ['typed behind a pasted one', ['0,0035', '35,001'], '350,01'],
    ['taken away', ['0,005', '0,0'], '0,00'],
  ])('an amount that is %s', (_name, texts, shown) => {
    renderForm({ amount: '' }, (control) => (
      <ControlledTextField control={control} name="amount" label="Valor" mask="currency" />
    ));
    texts.forEach((text) => fireEvent.changeText(screen.getByLabelText('Valor'), text));
    expect(screen.getByLabelText('Valor')).toHaveProp('value', shown);
  });

  test('an amount that is pasted once more, after the form has emptied its field', () => {
    renderForm({ amount: '' }, (control) => (
      <>
        <ControlledTextField control={control} name="amount" label="Valor" mask="currency" />
        <Controller
          control={control}
          name="amount"
          render={({ field }) => <Text onPress={() => field.onChange('')}>Adicionar</Text>}
        />
      </>
    ));
    const paste = () => fireEvent.changeText(screen.getByLabelText('Valor'), '0,00350');
    paste();
    fireEvent.press(screen.getByText('Adicionar'));
    paste();
    expect(screen.getByLabelText('Valor')).toHaveProp('value', '350,00');
  });

  test.each([
    ['pasted over its first digit', ['1', '10/05/1981'], '10/05/1981'],
    ['mended in the middle', ['10/05/1980', '10/0/1980', '10/1/980', '10/119/80', '10/121/980'], '10/12/1980'],
  ])('a date that is %s', (_name, texts, shown) => {
    renderForm({ day: '' }, (control) => <ControlledTextField control={control} name="day" label="Data" mask="date" />);
    texts.forEach((text) => fireEvent.changeText(screen.getByLabelText('Data'), text));
    expect(screen.getByLabelText('Data')).toHaveProp('value', shown);
  });

  test.each([
    ['with its message', '', 'Olá! Seu código, válido por 10 minutos, é 1234567. Dúvidas: 0800 275 0140', '1234567'],
    ['behind what was typed', '12', '121234567', '1234567'],
    ['in two parts', '', '123 4567', '1234567'],
    ['key by key', '123456', '1234567', '1234567'],
  ])('a code that comes %s', (_name, before, text, code) => {
    const onChange = jest.fn();
    render(<CodeInput cellCount={7} inputValue={before} setInputValue={onChange} codeStatus="pending" />);
    fireEvent.changeText(screen.getByLabelText('Código de segurança'), text);
    expect(onChange).toHaveBeenCalledWith(code);
  });

  test('whoever types on after a wrong code begins anew', () => {
    const onChange = jest.fn();
    const draw = (code: string, isWrong = false) => (
      <CodeInput
        cellCount={7}
        inputValue={code}
        setInputValue={onChange}
        codeStatus={isWrong ? 'incorrect' : 'pending'}
      />
    );
    const { rerender } = render(draw('7654321', true));
    const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Código de segurança'), text);
    type('76543211');
    rerender(draw('1'));
    // The next key came before the phone had emptied the field.
    type('765432112');
    rerender(draw('1234567'));
    type('12345677');
    expect(onChange.mock.calls).toEqual([['1'], ['12']]);
  });

  test('an amount is selected as a whole or not at all', () => {
    renderForm({ amount: '15075' }, (control) => (
      <ControlledTextField control={control} name="amount" label="Valor" mask="currency" />
    ));
    const setSelection = jest.fn();
    const select = (start: number, end: number) =>
      fireEvent(screen.getByLabelText('Valor'), 'selectionChange', {
        currentTarget: { setSelection },
        nativeEvent: { selection: { start, end } },
      });
    select(6, 6);
    select(0, 6);
    expect(setSelection).not.toHaveBeenCalled();
    select(1, 1);
    select(0, 3);
    expect(setSelection.mock.calls).toEqual([
      [6, 6],
      [0, 6],
    ]);
  });

  test('several numbers are no number: they stay in sight', () => {
    const read = renderForm({ note: '' }, (control) => (
      <ControlledTextField control={control} name="note" label="Nota" mask="numbers" />
    ));
    fireEvent.changeText(screen.getByLabelText('Nota'), 'NF 1234 série 1');
    expect(screen.getByLabelText('Nota')).toHaveProp('value', 'NF 1234 série 1');
    fireEvent.changeText(screen.getByLabelText('Nota'), 'NF 1.234');
    expect(read()).toEqual({ note: '1234' });
  });

  test('the clear button shows in a field in use and tells everybody in order', () => {
    const calls: string[] = [];
    const read = renderForm({ name: '' }, (control) => (
      <ControlledTextField
        control={control}
        name="name"
        label="Nome"
        onClearError={() => calls.push('error')}
        onChangeTextCallback={() => calls.push(`changed ${JSON.stringify(read().name)}`)}
        onClearPress={() => calls.push('cleared')}
      />
    ));
    const clear = () => screen.queryByRole('button', { name: 'Limpar' });
    fireEvent(screen.getByLabelText('Nome'), 'focus');
    expect(clear()).toBeNull();
    fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana');
    fireEvent(screen.getByLabelText('Nome'), 'blur');
    expect(clear()).toBeNull();
    fireEvent(screen.getByLabelText('Nome'), 'focus');
    calls.length = 0;
    fireEvent.press(clear()!);
    expect(calls).toEqual(['error', 'changed ""', 'cleared']);
  });

  test('whoever types right after "Limpar" or the eye goes on from what they asked for', () => {
    jest.useFakeTimers();
    function Password() {
      const [text, setText] = useState('Errada');
      const [isShown, setIsShown] = useState(false);
      const turn = () => setIsShown(!isShown);
      return (
        <InputPassword
          label="Senha"
          value={text}
          onChangeText={setText}
          showPassowrd={isShown}
          handleShowPassowrd={turn}
        />
      );
    }
    render(<Password />);
    fireEvent(screen.getByLabelText('Senha'), 'focus');
    fireEvent.press(screen.getByRole('button', { name: 'Mostrar senha' }));
    fireEvent.press(screen.getByRole('button', { name: 'Limpar' }));
    fireEvent.changeText(screen.getByLabelText('Senha'), 'ErradaD');
    expect(screen.getByRole('button', { name: 'Ocultar senha' })).toBeTruthy();
    fireEvent.changeText(screen.getByLabelText('Senha'), 'De');
    act(() => jest.advanceTimersByTime(1000));
    expect(screen.getByLabelText('Senha')).toHaveProp('value', 'De');
    expect(screen.getByRole('button', { name: 'Ocultar senha' })).toBeTruthy();
  });

  test('quick presses on a text button act once, half a second after the last', () => {
    jest.useFakeTimers();
    const onPress = jest.fn();
    render(<TextButton testID="button" onPress={onPress} />);
    for (let press = 0; press < 3; press++) {
      fireEvent.press(screen.getByTestId('button'));
      act(() => jest.advanceTimersByTime(400));
    }
    expect(onPress).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(100));
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

describe('choices', () => {
  test('a checkbox follows presses, and its caller when that changes its mind', () => {
    const onPress = jest.fn();
    const shown = (checked: boolean) => screen.getByRole('checkbox', { name: 'Aceito', checked });
    const { rerender } = render(<Checkbox text="Aceito" onPress={onPress} />);
    fireEvent.press(shown(false));
    fireEvent.press(shown(true));
    rerender(<Checkbox text="Aceito" isChecked onPress={onPress} />);
    rerender(<Checkbox text="Aceito" isChecked ignoreDefaultChecking onPress={onPress} />);
    fireEvent.press(shown(true));
    expect(shown(true)).toBeTruthy();
    expect(onPress).toHaveBeenCalledTimes(3);
    rerender(<Checkbox text="Aceito" isChecked disabled onPress={onPress} />);
    fireEvent.press(shown(true));
    expect(onPress).toHaveBeenCalledTimes(3);
  });

  test('radios show any value of the form as text and write texts', () => {
    const onChange = jest.fn();
    const options = ['true', 'null', 'b'].map((value) => ({ text: `option ${value}`, value }));
    const read = renderForm<{ flag: unknown; empty: unknown }>({ flag: true, empty: null }, (control) => (
      <>
        <ControlledRadioButtonText control={control} name="flag" options={options} onChange={onChange} />
        <ControlledRadioButtonText control={control} name="empty" options={options} />
      </>
    ));
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    fireEvent.press(screen.getAllByRole('radio', { name: 'option b' })[0]!);
    expect(read().flag).toBe('b');
    expect(onChange.mock.calls).toEqual([['b']]);
  });

  test.each([
    ['a record', { label: 'Todos', value: 'ALL' }, 1],
    ['a bare value', 'ALL', 1],
    ['nothing', undefined, 0],
    ['a number for a text', 1, 0],
  ])('chips find the chosen one in a form that holds %s', (_name, shift, chosen) => {
    const onChangeProp = jest.fn();
    const options = [
      { label: 'Todos', value: 'ALL' },
      { label: 'Um', value: '1' },
    ];
    const read = renderForm<{ shiftFilter: unknown }>({ shiftFilter: shift }, (control) => (
      <ControlledRadioButtonChip control={control} name="shiftFilter" options={options} onChangeProp={onChangeProp} />
    ));
    expect(screen.queryAllByRole('radio', { selected: true })).toHaveLength(chosen);
    fireEvent.press(screen.getByTestId('button-chip-shiftfilter-all'));
    expect(read().shiftFilter).toEqual(options[0]);
    expect(onChangeProp).toHaveBeenCalledWith('ALL');
  });

  test.each([
    [140, 50],
    [150, 75],
    [300, 100],
  ])('a tap on the line at %i points chooses %i km', (locationX, value) => {
    jest.useFakeTimers();
    const onChange = jest.fn();
    render(<SliderV2 value={0} points={[25, 50, 75, 100]} onChange={onChange} />);
    fireEvent(screen.getByLabelText('Distância'), 'layout', { nativeEvent: { layout: { width: 300 } } });
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
    fireEvent.press(screen.getByTestId('slider-line'), { nativeEvent: { locationX } });
    expect(onChange).toHaveBeenCalledWith(value);
    expect(screen.getByRole('radio', { name: `${value}km`, checked: true })).toBeTruthy();
    act(() => jest.runAllTimers());
  });
});
