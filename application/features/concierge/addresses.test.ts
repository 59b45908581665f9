import { chatAddress, phoneAddress } from './addresses';

test.each([
  ['(85) 3255-4000', 'android', 'tel:08532554000'],
  ['(85) 3255-4000', 'ios', 'tel:(85) 3255-4000'],
  ['0800-000-0000', 'android', 'tel:0800-000-0000'],
  ['93255-4000', 'android', 'tel:93255-4000'],
])('%s is dialled on %s as %s', (number, system, address) => {
  expect(phoneAddress(number, system)).toBe(address);
});

test('a chat needs the country in front, once', () => {
  expect(chatAddress('(85) 93255-4000')).toBe('whatsapp://send?phone=5585932554000');
  expect(chatAddress('+55 85 93255-4000')).toBe('whatsapp://send?phone=5585932554000');
});
