import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { colors } from '../theme';
import CustomCard, { CardType, type CustomCardProps } from './CustomCard';

const card = (props: CustomCardProps) => {
  render(
    <CustomCard testID="card" {...props}>
      <Text>Fatura</Text>
    </CustomCard>,
  );
  return screen.getByTestId('card');
};

test.each<[CustomCardProps, object]>([
  [
    { hasTopBorder: true, borderColor: 'RED_MID' },
    { borderTopWidth: 4, borderColor: colors.RED_MID },
  ],
  [
    { hasTopBorder: true, borderColor: 'unknown' },
    { borderTopWidth: 4, borderColor: colors.PRIMARY },
  ],
  [
    { hasTopBorder: true, borderColor: 'RED_MID', type: CardType.secondary },
    { borderTopWidth: 4, borderWidth: 1, borderColor: colors.RED_MID },
  ],
  [{ borderColor: 'RED_MID' }, { borderWidth: 1, borderColor: colors.RED_MID }],
  [{ inactive: true, type: CardType.tertiary }, { backgroundColor: colors.GRAY_DISABLED }],
])('borders and background of a card with %j', (props, expected) => {
  expect(card(props)).toHaveStyle(expected);
});

test.each<[string, CustomCardProps, number]>([
  ['onClick', {}, 1],
  ['a card out of use', { inactive: true }, 0],
  ['a card whose parts are pressed', { restrictAllAreaClick: true }, 0],
])('presses: %s', (_, props, times) => {
  const onClick = jest.fn();
  card({ ...props, onClick });
  fireEvent.press(screen.getByText('Fatura'));
  expect(onClick).toHaveBeenCalledTimes(times);
});
