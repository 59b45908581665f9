import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';

import { openLink } from './openLink';

jest.mock('@/core/platform/links', () => ({ openAddress: jest.fn() }));
jest.mock('@/core/reporting', () => ({ SendError: jest.fn() }));

test('an address that nothing can open is reported, and the member goes on', async () => {
  const failure = new Error('no app for it');
  jest.mocked(openAddress).mockRejectedValue(failure);
  await expect(openLink('tel:123')).resolves.toBeUndefined();
  expect(SendError).toHaveBeenCalledWith(failure);
});
