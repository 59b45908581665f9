import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { WebFrame } from './webFrame';

jest.mock('react-native-webview', () => ({ WebView: jest.requireActual('react-native').View }));

test('a page that the phone has ended is opened anew, unless it ends at once', async () => {
  jest.useFakeTimers();
  const fail = jest.fn();
  render(<WebFrame url="https://room.example" title="Portal" onFail={fail} />);
  const first = screen.getByLabelText('Portal');
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  fireEvent(first, 'contentProcessDidTerminate');
  expect(screen.getByLabelText('Portal')).not.toBe(first);
  expect(fail).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('Portal'), 'renderProcessGone');
  expect(fail).toHaveBeenCalledTimes(1);
});
