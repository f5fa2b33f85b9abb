import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onEvent } from '@/core/events/events';
import type { Navigation } from '@/core/navigation/navigation';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import { fakeCameraView } from '@/platform/cameraView/index.fake';
import type { ScanParams } from './accept';
import { QRCodeScan } from './QRCodeScan';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.useFakeTimers();

/** What happens, in its order, when the camera sees some codes. */
async function scan(params: ScanParams, ...codes: string[]) {
  const done: string[] = [];
  const goBack = () => done.push('back');
  const stop = onEvent('QR_SEND_DATA', (code) => done.push(`event ${code}`));
  const route = { name: 'qrcode', params: { onSuccess: (code: string) => done.push(`code ${code}`), ...params } };
  await render(
    <Provider store={configureStore()}>
      <QRCodeScan navigation={{ goBack } as unknown as Navigation} route={route} />
      <OverlayHost />
    </Provider>,
  );
  for (const code of codes) await act(() => fakeCameraView.showCode(code));
  stop();
  return done;
}

const attendance = { isSendEvent: true, isCheckType: true, typeCheck: 2 };

test.each<[ScanParams, string[], string[]]>([
  [{}, ['', 'A', 'A', 'B'], ['back', 'code A']],
  [{ isSendEvent: true }, ['A', 'A'], ['back', 'event A']],
  [attendance, ['1', '2', '2'], ['back', 'event 2']],
  [{ isCheckType: true, typeCheck: 2 }, ['1'], ['back', 'code 1']],
])('opened with %j, the codes %j end in %j', async (params, codes, done) => {
  expect(await scan(params, ...codes)).toEqual(done);
});

test('a wrong code shows an error, and the scanner stays open', async () => {
  expect(await scan({ ...attendance, titleQR: 'Quét mã vào ca' }, '1', '1')).toEqual([]);
  expect(screen.getByText('Sai mã QR!')).toBeTruthy();
  expect(screen.getByText('Quét mã vào ca')).toBeTruthy();
});
