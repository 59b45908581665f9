import { aside } from './within';

test('a side question that fails or takes long has no answer', async () => {
  jest.useFakeTimers();
  expect(await aside(Promise.resolve('yes'))).toBe('yes');
  expect(await aside(Promise.reject(new Error('lost')))).toBeUndefined();
  const late = aside(new Promise(() => {}));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await late).toBeUndefined();
});
