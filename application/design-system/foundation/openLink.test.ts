import { runningTime } from '@/core/platform/foreground';
import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';

import { openLink } from './openLink';

jest.mock('@/core/platform/foreground', () => ({ runningTime: jest.fn(() => 0) }));
jest.mock('@/core/platform/links', () => ({ openAddress: jest.fn() }));
jest.mock('@/core/reporting', () => ({ SendError: jest.fn() }));

test('an address that nothing can open is reported, and the member goes on', async () => {
  const failure = new Error('no app for it');
  jest.mocked(openAddress).mockRejectedValue(failure);
  await expect(openLink('tel:123')).resolves.toBeUndefined();
  expect(SendError).toHaveBeenCalledWith(failure);
});

test('a slow double tap opens a page once; whoever comes back and presses again opens it again', async () => {
  jest.mocked(openAddress).mockReset().mockResolvedValue(undefined);
  const pressAt = (time: number, url = 'https://example.com/plans') => {
    jest.mocked(runningTime).mockReturnValue(time);
    return openLink(url);
  };
  await pressAt(50_000);
  await pressAt(50_400);
  expect(openAddress).toHaveBeenCalledTimes(1);
  await pressAt(50_500, 'tel:123');
  await pressAt(52_000);
  expect(openAddress).toHaveBeenCalledTimes(3);
});
