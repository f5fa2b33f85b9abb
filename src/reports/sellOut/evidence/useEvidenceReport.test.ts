import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import type { EvidenceSale } from './evidenceSales';
import { useEvidenceReport } from './useEvidenceReport';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const sale = (SaleId: number) => ({ SaleId, ShopId: 5, isLockEvident: 0 }) as EvidenceSale;
/** One sale in each month, with the number of the month. */
const sales = (month: number) => [{ dealerName: 'A', dataDetail: JSON.stringify([sale(month)]), dataGroup: '[]' }];

test('what was added to the sales of other months goes along, and without anything there is no send', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(confirm).mockResolvedValue(true);
  const sent: number[][] = [];
  globalThis.fetch = async (address, options) => {
    const body = JSON.parse(JSON.parse(String(options?.body)));
    if (!String(address).includes('upload')) return Response.json(sales(body.month));
    sent.push(body.map(({ saleId }: { saleId: number }) => saleId));
    return Response.json({ status: 200, messeger: 'Đã nhận' });
  };
  const { result } = await renderHook(() => useEvidenceReport(jest.fn()));
  const show = async (month: number) => {
    await act(() => result.current.month.show({ year: 2026, month }));
    await waitFor(() => expect(result.current.dealers[0]?.sales[0]?.SaleId).toBe(month));
  };
  const send = () => act(() => result.current.send());
  await show(3);
  await send();
  expect([sent, jest.mocked(ToastError).mock.calls.length]).toEqual([[], 1]);

  await act(async () => result.current.edit(sale(3), { note: 'Đã gọi khách' }));
  await show(4);
  await act(async () => result.current.edit(sale(4), { note: 'Đã gọi khách' }));
  await show(5);
  await send();
  await send();
  expect(sent).toEqual([[3, 4]]);
  expect(ToastSuccess).toHaveBeenCalledTimes(1);
});
