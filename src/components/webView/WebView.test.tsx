import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { WebViewProps as PhoneProps } from 'react-native-webview';
import { WebView } from './WebView';

let view: PhoneProps;
const created = jest.fn();
function MockView(props: PhoneProps) {
  view = props;
  useEffect(() => created(), []);
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: (props: PhoneProps) => <MockView {...props} /> }));

test.each(['', 'about:blank', 'a.example/x'])('"%s" fails without being passed to the phone', async (url) => {
  const fail = jest.fn();
  await render(<WebView url={url} onFail={fail} />);
  expect(fail).toHaveBeenCalledTimes(1);
  expect(view.source).toEqual({ html: '' });
});

test('a page whose process the phone has ended loads again, but not over and over', async () => {
  const fail = jest.fn();
  await render(<WebView url="https://a.example/x" onFail={fail} />);
  created.mockClear();
  const end = () => act(async () => view.onRenderProcessGone?.({} as never));
  await end();
  expect([created, fail].map((call) => call.mock.calls.length)).toEqual([1, 0]);
  await end();
  expect([created, fail].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});

test('on Android, a page that only changes its address is not covered as if it were loading', async () => {
  const tell = jest.fn();
  await render(<WebView url="https://a.example/x" onLoading={tell} />);
  const start = (loading: boolean) => view.onLoadStart?.({ nativeEvent: { loading } } as never);
  start(false);
  expect(tell).not.toHaveBeenCalled();
  start(true);
  expect(tell).toHaveBeenCalledWith(true);
});
