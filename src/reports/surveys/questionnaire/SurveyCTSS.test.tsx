import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { UpGradeDB } from '@/storage/database';
import { SurveyCTSS } from './SurveyCTSS';

jest.mock('@/core/overlay/dialogs');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('what is typed while the question before the send is open is sent, too', async () => {
  const item = { requestId: 1, groupName: 'Khách mua', questionName: 'Model', id: 1, name: null, fieldSetting: 'T' };
  const sent: string[] = [];
  globalThis.fetch = async (_, init) => {
    if (init?.method !== 'POST') return new Response(JSON.stringify({ resquestItem: [item] }));
    sent.push(
      ...JSON.parse(JSON.parse(String(init.body)).Details).map((line: { FieldText: string }) => line.FieldText),
    );
    return new Response('{"status":200}');
  };
  await UpGradeDB();
  const store = configureStore();
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { shopId: 5, workId: 1, workDate: today() } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 235 } });
  await render(
    <Provider store={store}>
      <SurveyCTSS navigation={{} as Navigation} route={{ name: 'survey', params: {} }} />
    </Provider>,
  );
  const type = async (text: string) => fireEvent.changeText(await screen.findByPlaceholderText('Nhập model'), text);
  await type('QX5');
  let agree = (_: boolean) => {};
  jest.mocked(confirm).mockReturnValue(new Promise((resolve) => (agree = resolve)));
  await fireEvent.press(screen.getByRole('button', { name: 'Gửi' }));
  await type('QX55');
  await act(async () => {
    agree(true);
    await new Promise((later) => setTimeout(later, 100));
  });
  expect(sent).toEqual(['QX55']);
});
