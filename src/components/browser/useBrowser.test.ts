import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { hasUnsaved } from '@/core/view/unsaved';
import { useBrowser } from './useBrowser';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('the application does not restart over a form in an open page', async () => {
  const { result } = await renderHook(useBrowser);
  await act(() => result.current.show({ urlPage: 'https://web.quellora.example/survey' }));
  expect(hasUnsaved()).toBe(true);
  const { props } = result.current.browser as ReactElement<{ onClose: () => void }>;
  await act(() => props.onClose());
  expect(hasUnsaved()).toBe(false);
});
