import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import { SummaryHomeBellun } from './editions/bellun';
import { TopViewDunmaro } from './editions/dunmaro';
import { SummaryHome as SummaryGLN } from './editions/gln';
import { SummaryHBN } from './editions/halbrin';
import { SummaryJorvek } from './editions/jorvek';
import { SummaryKembly } from './editions/kembly';
import { FiguresLumora } from './editions/lumora';
import { SummaryMYR } from './editions/myrro';
import { SummaryOffice } from './editions/office';
import { SummaryHomeTovrin } from './editions/tovrin';
import { SummaryHome as SummaryVelmar } from './editions/velmar';
import { Summary as SummaryVolna } from './editions/volna';
import { QuickViewFerrox } from './quickView/TargetPages';
import { SummaryGarvo } from './summaries/SummaryGarvo';
import type { SummaryProps } from './summaries/summary';

const summaries: Record<string, ComponentType<SummaryProps>> = {
  SummaryHomeBellun,
  TopViewDunmaro,
  QuickViewFerrox,
  SummaryGLN,
  SummaryHBN,
  SummaryJorvek,
  SummaryKembly,
  FiguresLumora,
  SummaryMYR,
  SummaryOffice,
  SummaryGarvo,
  SummaryHomeTovrin,
  SummaryVelmar,
  SummaryVolna,
};

const codes = ['ATTENDANT', 'SELLOUT', 'SELLIN', 'ROUTING', 'SUMMARYSELLBYDAY', 'SELLOUTBYCATE', 'TARGETBY'];
const menuList = [...codes, 'STATUS', 'WORKING'].map((code) => `"${code}"`).join();

const replies: [string, unknown][] = [
  ['figures of any kind', [{ chartData: '[{}]', target: {}, actual: [], title: {}, percent: 'x' }, null, 'text', {}]],
  ['no rows', []],
  ['a record', { chartData: 7 }],
  ['nothing', undefined],
];

async function draw(Summary: ComponentType<SummaryProps>, data: unknown) {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockReturnValue();
  globalThis.fetch = async (_, request) => {
    const { typeDashboard } = (request?.headers ?? {}) as Record<string, string>;
    return Response.json({ statusId: 200, data: typeDashboard === 'MENU' ? [{ menuList }] : data });
  };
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

describe.each(Object.entries(summaries))('%s', (_, Summary) => {
  test.each(replies)('is drawn when the server sends %s', async (_, data) => {
    await draw(Summary, data);
    expect(screen.toJSON()).not.toBeNull();
  });
});

test.each([
  ['Sell Out', { cname: 'Tháng này' }, true],
  ['Routing', { chartData: '[{"titleChart":"Tháng này"}]' }, true],
  ['Sell In', { chartName: 'Tháng này' }, false],
])('a reply without data leaves the figures of "%s": %s', async (tab, row, stays) => {
  await draw(SummaryHomeTovrin, [row]);
  const press = () => act(async () => void fireEvent.press(screen.getByText(tab)));
  await press();
  await screen.findByText('Tháng này');
  globalThis.fetch = async () => Response.json({ statusId: 200, data: null });
  await press();
  await act(() => new Promise((later) => setTimeout(later, 50)));
  expect(!!screen.queryByText('Tháng này')).toBe(stays);
});
