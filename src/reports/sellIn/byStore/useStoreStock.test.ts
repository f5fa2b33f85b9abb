import { act, renderHook, waitFor } from '@testing-library/react-native';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { hasUnsaved } from '@/core/view/unsaved';
import { useStoreStock } from './useStoreStock';

jest.mock('@/core/overlay/dialogs');

test('the stock of the applied day is loaded, refreshed and sent until the server accepts it', async () => {
  const asked: string[] = [];
  const sent: unknown[] = [];
  let statusId = 400;
  globalThis.fetch = async (_, options) => {
    const { headers, body } = options as { headers: Record<string, string>; body?: string };
    if (body) sent.push(JSON.parse(JSON.parse(body)));
    else asked.push(`${headers.ShopId} ${headers.WorkDate}`);
    const rows = ['3', 0, null, ''].map((stock, indexMain) => ({
      shopId: 5,
      workDate: 20270102,
      productId: indexMain + 1,
      stock,
      indexMain,
    }));
    return Response.json({ statusId, messager: 'text', data: rows });
  };
  const { result } = await renderHook(useStoreStock);
  await waitFor(() => expect(result.current.data).toBeDefined());
  await act(() => result.current.choose(async () => ({ store: { id: 5, name: 'Sorami' }, day: '2027-01-02' })));
  await act(() => result.current.reload());
  expect(asked.slice(1)).toEqual(['5 20270102', '5 20270102']);

  const [, , third] = result.current.data?.rows ?? [];
  await act(async () => third && result.current.enter(third, 1250));
  await act(() => result.current.send());
  expect([jest.mocked(alertError).mock.calls, hasUnsaved()]).toEqual([[['text']], true]);
  statusId = 200;
  await act(() => result.current.send());
  expect([jest.mocked(alertNotify).mock.calls, hasUnsaved()]).toEqual([[['text']], false]);
  const line = (ProductId: number, Stock: number) => ({ ShopId: 5, WorkDate: 20270102, ProductId, Stock });
  expect(sent).toEqual([1, 2].map(() => [line(1, 3), line(2, 0), line(3, 1250)]));
});
