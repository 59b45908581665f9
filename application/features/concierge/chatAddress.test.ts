import { chatAddress } from './chatAddress';

test('a chat needs the country in front, once', () => {
  expect(chatAddress('(85) 93255-4000')).toBe('whatsapp://send?phone=5585932554000');
  expect(chatAddress('+55 85 93255-4000')).toBe('whatsapp://send?phone=5585932554000');
});
