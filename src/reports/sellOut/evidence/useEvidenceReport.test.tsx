import { act, renderHook, waitFor } from '@testing-library/react-native';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { OpenAnew } from '@/core/view/openAnew';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { readDraft } from '@/storage/drafts/drafts';
import type { EvidenceSale } from './evidenceSales';
import { useEvidenceReport } from './useEvidenceReport';

jest.mock('@/core/overlay/dialogs', () => ({ confirm: async () => true }));
jest.mock('@/core/overlay/toasts');

const saleOf = (SaleId: number) => ({ SaleId, ShopId: 5, isLockEvident: 0 }) as EvidenceSale;
const sale = saleOf(7);
const listOf = (sale: EvidenceSale) => [{ dealerName: 'A', dataDetail: JSON.stringify([sale]), dataGroup: '[]' }];
const openAnew = jest.fn();

async function open() {
  const { result, unmount } = await renderHook(() => useEvidenceReport(() => {}), {
    wrapper: ({ children }) => <OpenAnew value={openAnew}>{children}</OpenAnew>,
  });
  await waitFor(() => expect(result.current.dealers).toHaveLength(1));
  return { report: () => result.current, unmount };
}

test('a send includes the entries for other months, and without entries nothing is sent', async () => {
  eraseDatabases();
  await UpGradeDB();
  const sent: number[][] = [];
  // The id of a sale is the number of its month.
  globalThis.fetch = async (address, options) => {
    const body = JSON.parse(JSON.parse(String(options?.body)));
    if (!String(address).includes('upload')) return Response.json(listOf(saleOf(body.month)));
    sent.push(body.map(({ saleId }: { saleId: number }) => saleId));
    return Response.json({ status: 200, messeger: 'Đã nhận' });
  };
  const { report } = await open();
  const show = async (month: number) => {
    await act(() => report().month.show({ year: 2026, month }));
    await waitFor(() => expect(report().dealers[0]?.sales[0]?.SaleId).toBe(month));
  };
  const send = () => act(() => report().send());
  await show(3);
  await send();
  expect([sent, jest.mocked(ToastError).mock.calls.length]).toEqual([[], 1]);

  await act(async () => report().edit(saleOf(3), { note: 'Đã gọi khách' }));
  await show(4);
  await act(async () => report().edit(saleOf(4), { note: 'Đã gọi khách' }));
  await show(5);
  await send();
  await send();
  expect(sent).toEqual([[3, 4]]);
  expect(ToastSuccess).toHaveBeenCalledTimes(1);
});

test('a user who leaves during the send and returns has to wait, and then the sent entries are gone', async () => {
  eraseDatabases();
  await UpGradeDB();
  let accept = (_: Response) => {};
  const accepted = new Promise<Response>((resolve) => {
    accept = resolve;
  });
  globalThis.fetch = async (address) => (/upload/.test(String(address)) ? accepted : Response.json(listOf(sale)));
  const first = await open();
  await act(async () => first.report().edit(sale, { note: 'Đã gọi khách' }));
  let sent: Promise<void> | undefined;
  await act(async () => {
    sent = first.report().send();
  });
  await waitFor(() => expect(first.report().isSending).toBe(true));
  await first.unmount();

  const { report } = await open();
  expect([report().isSending, report().entries]).toEqual([true, { 7: { note: 'Đã gọi khách' } }]);
  openAnew.mockImplementation(async () => expect(await readDraft('SELLOUTEVIDENCE')).toBeUndefined());
  await act(async () => {
    accept(Response.json({ status: 200, messeger: 'Đã nhận' }));
    await sent;
  });
  expect(openAnew).toHaveBeenCalledTimes(1);
  await openAnew.mock.results[0]?.value;
});
