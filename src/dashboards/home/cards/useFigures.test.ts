import { renderHook, waitFor } from '@testing-library/react-native';
import { act } from 'react';
import { anyList, anyReply, anyRow, useFigures } from './useFigures';

const row = { actual: 5 };
const ok = (data?: unknown) => Response.json({ statusId: 200, data });
const refused = () => Response.json({ statusId: 400, messager: 'Máy chủ từ chối yêu cầu' });

/** The data after a reply with a row and then a second reply. */
async function after(take: typeof anyReply, second: () => Response) {
  jest.spyOn(console, 'log').mockReturnValue();
  const answers = [ok([row]), second()];
  globalThis.fetch = async () => answers.shift() as Response;
  const { result } = await renderHook(() => useFigures('SELLOUT', take<object>));
  await waitFor(() => expect(result.current.data).toEqual([row]));
  await act(() => result.current.reload());
  expect(result.current.isLoading).toBe(false);
  return result.current.data;
}

const takes = { anyReply, anyList, anyRow } as Record<string, typeof anyReply>;
const kept = [row];

test.each([
  ['anyReply', [], []],
  ['anyList', [], kept],
  ['anyRow', kept, kept],
])('%s: an empty list leaves %j, a reply without a list %j, a refusal what was there', async (name, empty, missing) => {
  const take = takes[name] ?? anyReply;
  expect(await after(take, () => ok([]))).toEqual(empty);
  expect(await after(take, () => ok())).toEqual(missing);
  expect(await after(take, refused)).toEqual(kept);
});

test('another code replaces the figures of the first one', async () => {
  globalThis.fetch = async (_, request) => ok([{ code: new Headers(request?.headers).get('typeDashboard') }]);
  const { result, rerender } = await renderHook((code: string) => useFigures(code, anyReply<object>), {
    initialProps: 'TARGETBY',
  });
  await waitFor(() => expect(result.current.data).toEqual([{ code: 'TARGETBY' }]));
  await rerender('TARGETROW');
  await waitFor(() => expect(result.current.data).toEqual([{ code: 'TARGETROW' }]));
});
