import { act, renderHook, waitFor } from '@testing-library/react-native';
import { OpenAnew } from '@/core/view/openAnew';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { readDraft } from '@/storage/drafts/drafts';
import type { EvidenceSale } from './evidenceSales';
import { useEvidenceReport } from './useEvidenceReport';

jest.mock('@/core/overlay/dialogs', () => ({ confirm: async () => true }));
jest.mock('@/core/overlay/toasts');

const sale = { SaleId: 7, ShopId: 5, isLockEvident: 0 } as EvidenceSale;
const openAnew = jest.fn();

async function open() {
  const { result, unmount } = await renderHook(() => useEvidenceReport(() => {}), {
    wrapper: ({ children }) => <OpenAnew value={openAnew}>{children}</OpenAnew>,
  });
  await waitFor(() => expect(result.current.dealers).toHaveLength(1));
  return { report: () => result.current, unmount };
}

test('who leaves evidence on its way and comes back waits for the answer, and then opens without it', async () => {
  eraseDatabases();
  await UpGradeDB();
  let accept = (_: Response) => {};
  const accepted = new Promise<Response>((resolve) => {
    accept = resolve;
  });
  globalThis.fetch = async (address) =>
    /upload/.test(String(address))
      ? accepted
      : Response.json([{ dealerName: 'A', dataDetail: JSON.stringify([sale]), dataGroup: '[]' }]);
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
