import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import { summaries } from './HomeSummary';

const codes = ['ATTENDANT', 'SELLOUT', 'SELLIN', 'ROUTING', 'SUMMARYSELLBYDAY', 'SELLOUTBYCATE', 'TARGETBY'];
const menuList = [...codes, 'STATUS', 'WORKING'].map((code) => `"${code}"`).join();

const replies: [string, unknown][] = [
  ['figures of any kind', [{ chartData: '[{}]', target: {}, actual: [], title: {}, percent: 'x' }, null, 'text', {}]],
  ['no rows', []],
  ['a record', { chartData: 7 }],
  ['nothing', undefined],
];

async function draw(edition: string, data: unknown) {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockReturnValue();
  globalThis.fetch = async (_, request) => {
    const { typeDashboard } = (request?.headers ?? {}) as Record<string, string>;
    return Response.json({ statusId: 200, data: typeDashboard === 'MENU' ? [{ menuList }] : data });
  };
  const Summary = summaries[edition]?.();
  if (!Summary) throw new Error(edition);
  const navigation = { navigate: jest.fn() };
  await render(
    <Provider store={configureStore()}>
      <OverlayHost>
        <Summary navigation={navigation as never} isSyncing={false} viewHeight={330} />
      </OverlayHost>
    </Provider>,
  );
  await act(() => new Promise((later) => setTimeout(later, 50)));
}

describe.each(Object.keys(summaries))('the summary of %s', (edition) => {
  test.each(replies)('stands when the server sends %s', async (_, data) => {
    await draw(edition, data);
    expect(screen.toJSON()).not.toBeNull();
  });
});
