import { render } from '@testing-library/react-native';
import type { WebViewProps as PhoneProps } from 'react-native-webview';
import { WebView } from './WebView';

let view: PhoneProps;
function MockView(props: PhoneProps) {
  view = props;
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: (props: PhoneProps) => <MockView {...props} /> }));

test.each(['', 'about:blank', 'a.example/x'])('"%s" fails without being passed to the phone', async (url) => {
  const fail = jest.fn();
  await render(<WebView url={url} onFail={fail} />);
  expect(fail).toHaveBeenCalledTimes(1);
  expect(view.source).toEqual({ html: '' });
});
