import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Networking, Platform } from 'react-native';

import { keyValue } from './keyValue';
import { WebFrame } from './webFrame';

jest.mock('react-native-webview', () => ({
  WebView: (props: object) => {
    const { View } = jest.requireActual('react-native');
    return <View testID="page" {...props} />;
  },
}));

test('a page that the phone has ended is opened anew, unless it ends at once', async () => {
  jest.useFakeTimers();
  const fail = jest.fn();
  render(<WebFrame url="https://room.example" title="Portal" onFail={fail} />);
  const first = await screen.findByLabelText('Portal');
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  fireEvent(first, 'contentProcessDidTerminate');
  expect(screen.getByLabelText('Portal')).not.toBe(first);
  expect(fail).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('Portal'), 'renderProcessGone');
  expect(fail).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

/** Opens a page and closes it again. Returns how it was opened: emptied before, privately or with what it has kept. */
async function visit(visitor: string, url: string) {
  const { unmount } = render(<WebFrame url={url} visitor={visitor} />);
  let page = await screen.findByTestId('page');
  const isEmptied = page.props.source.html?.includes('localStorage.clear()') && page.props.source.baseUrl === url;
  if (isEmptied) fireEvent(page, 'loadEnd');
  page = await screen.findByTestId('page');
  expect(page.props.source).toEqual({ uri: url });
  const isPrivate = page.props.incognito;
  unmount();
  return isEmptied ? 'emptied' : isPrivate ? 'private' : 'own';
}

test.each([
  ['android', ['emptied', 'own', 'emptied', 'emptied', 'emptied', 'emptied'], 2],
  ['ios', ['own', 'own', 'own', 'private', 'private', 'own'], 0],
] as const)('on %s no page knows the person before', async (system, expected, timesWithoutCookies) => {
  jest.replaceProperty(Platform, 'OS', system);
  await keyValue.removeItem('@Storage:PageVisitor');
  const clearCookies = jest
    .spyOn(Networking, 'clearCookies')
    // Some phones may never tell that it is done.
    .mockImplementation(() => undefined);
  clearCookies.mockClear();
  const [chat, portal] = ['https://chat.example/sala?nome=a', 'https://portal.example/'];
  const seen = [
    await visit('ana', chat),
    await visit('ana', 'https://chat.example/outra'),
    await visit('ana', portal),
    await visit('bia', chat),
    await visit('bia', portal),
    await visit('ana', portal),
  ];
  expect(seen).toEqual(expected);
  expect(clearCookies).toHaveBeenCalledTimes(timesWithoutCookies);
});
