/*
 * Checks which answers yield an address, which params go out with a request and how the hook
 * reports success and failure. HTTP is cut off at `transport.request` and the document database at
 * its `read`, so the services and the hook themselves run in between.
 */
import { act, renderHook } from '@testing-library/react-native';

import { transport } from '@/core/http';

import { addressIn } from './addressIn';
import { BenefitsService, ServicesScreenService } from './services';
import { useEmbedLinks } from './useEmbedLinks';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outside variables only if
 * their names begin with `mock`. The factory runs at the dynamic import in readLink, when
 * `mockRead` already exists.
 */
const mockRead = jest.fn();
jest.mock('@/core/platform/documentDatabase/client', () => ({ read: mockRead }));

const respond = jest.spyOn(transport, 'request');

test.each([
  [200, 'https://clube.example', 'https://clube.example'],
  [200, { url: '  https://vad.example/a?b=1 ' }, 'https://vad.example/a?b=1'],
  [200, { url: 'javascript:alert(1)' }, undefined],
  [200, {}, undefined],
  [204, 'https://clube.example', undefined],
  [500, { url: 'https://erro.example' }, undefined],
])('of an answer %s %j the address is %s', (statusCode, body, address) => {
  expect(addressIn({ statusCode, body })).toBe(address);
});

test('a service page without a good answer fails', async () => {
  respond.mockResolvedValueOnce({ status: 204 });
  await expect(new ServicesScreenService().getServiceCenterUrl()).rejects.toThrow('Failed to return url');
});

test('what a caller leaves out of the offers has its usual value', async () => {
  respond.mockResolvedValue({ status: 200, data: {} });
  await new BenefitsService().getKelvaroProducts({ page: 2 });
  expect(respond.mock.lastCall?.[0]).toMatchObject({ params: { id: 147, quantity: 8, page: 2 } });
  // An empty string is falsy, so no params go out at all.
  await new BenefitsService().getTrevanseUrlV2('');
  expect(respond.mock.lastCall?.[0].params).toBeUndefined();
});

// The second row finds no document and still ends as 'done'; only the rejected read gives 'error'.
test.each([
  [async () => ({ id: 'reimbursement', url: 'https://faq.example' }), 'https://faq.example', 'done'],
  [async () => undefined, undefined, 'done'],
  [() => Promise.reject(new Error('offline')), undefined, 'error'],
])('an address from the document database: %#', async (answer, address, state) => {
  mockRead.mockImplementation(answer);
  const { result } = renderHook(useEmbedLinks);
  expect(await act(() => result.current.getFaqLink())).toBe(address);
  expect(result.current.requestState).toBe(state);
});
