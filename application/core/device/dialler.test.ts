import { forDialler, phoneAddress } from './dialler';

test.each([
  ['(85) 3255-4000', 'android', 'tel:(085)3255-4000'],
  ['85 93255 4000', 'android', 'tel:(085)932554000'],
  ['(85) 3255-4000', 'ios', 'tel:(85)3255-4000'],
  ['0800-000-0000', 'android', 'tel:0800-000-0000'],
  ['93255-4000', 'android', 'tel:93255-4000'],
  ['+55 11 3255-4000', 'android', 'tel:+55113255-4000'],
])('%s is dialled on %s as %s', (number, system, address) => {
  expect(phoneAddress(number, system)).toBe(address);
});

test('what only looks like a number, as a protocol does, is copied as it is', () => {
  expect(forDialler('85932554000', 'android')).toBe('85932554000');
});
