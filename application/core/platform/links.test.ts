import { Linking } from 'react-native';

import { canOpenAddress, openAddress } from './links';

test('the address that a phone cannot open stays out of the fault', async () => {
  const refuse = async (url: string) => Promise.reject(new Error(`Unable to open URL: ${url}`));
  jest.spyOn(Linking, 'openURL').mockImplementation(refuse);
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(refuse);
  const chat = 'https://chat.corvane.example/?nome=Helena&carteirinha=123';
  for (const open of [openAddress, canOpenAddress]) {
    await expect(open(chat)).rejects.toThrow(/^The phone has nothing that opens this address\.$/);
  }
});
