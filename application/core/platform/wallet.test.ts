import { Platform } from 'react-native';
import wallet from 'react-native-wallet-manager';

import { addToWallet } from './wallet';

jest.mock('./copies', () => ({ writeCopy: async (content: Uint8Array) => String(content) }));
jest.mock('react-native-wallet-manager', () => ({
  __esModule: true,
  default: { hasPass: jest.fn(), viewInWallet: jest.fn(), addPassFromUrl: jest.fn() },
}));

test('an iPhone takes each card of a family, and opens the one that it has', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const passes: string[] = [];
  jest.mocked(wallet.hasPass).mockImplementation(async () => passes.length > 0);
  jest.mocked(wallet.addPassFromUrl).mockImplementation(async (pass) => {
    if (passes.includes(pass)) throw Object.assign(new Error('There already.'), { code: 'PASS_ALREADY_EXISTS' });
    return passes.push(pass) > 0;
  });
  await addToWallet('AQ==');
  await addToWallet('Ag==');
  expect(passes).toEqual(['1', '2']);
  expect(wallet.viewInWallet).not.toHaveBeenCalled();
  await addToWallet('Ag==');
  expect(wallet.viewInWallet).toHaveBeenCalledTimes(1);
});
