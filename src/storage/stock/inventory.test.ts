/*
 * Checks the four stock requests against a replaced `fetch`, from the callback's arguments back to
 * the address, headers and body that went out. `server` receives what each request sent, and
 * whatever it resolves to becomes the JSON reply. One table of requests then drives the failure
 * cases, first with a broken connection and then with no network.
 */
import { noNetwork } from '@/core/network/network';
import { alertError } from '@/core/overlay/dialogs';
import { fakeNetwork } from '@/platform/network/index.fake';
import { GetListInventory, GetListWarehouse, UploadInventoryByEmployee, uploadTotalInventory } from './inventory';

jest.mock('@/core/overlay/dialogs');

const callback = jest.fn();
const server = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  fakeNetwork.set({ connected: true, reachable: true });
  globalThis.fetch = async (address, options) => {
    const { headers, body } = options as { headers: Record<string, string>; body?: string };
    // Two path segments are kept, so the checks do not depend on the host: any base address ending
    // in `stock/getlist` gives `stock/getlist`.
    const reply = await server(String(address).split('/').slice(-2).join('/'), headers, body);
    return new Response(JSON.stringify(reply));
  };
});

const list = '[{"ShopId":5,"WorkDate":20270101,"ProductId":1,"Stock":3}]';
const lines = [{ WarehouseId: 2, ProductId: 1, Stock: null, HaveBusiness: 0, type: 5 }];

test("every request passes the server's reply to the callback, even a refusal", async () => {
  // One refusal serves all four requests: the two lists read `data` without looking at the status,
  // while the uploads read the text or take the whole reply.
  server.mockResolvedValue({ statusId: 400, status: 400, messager: 'Quá hạn', data: [{ productId: 1 }] });
  await GetListInventory({ ShopId: 5, WorkDate: 20270101 }, callback);
  await GetListWarehouse(callback);
  await UploadInventoryByEmployee(list, callback);
  await uploadTotalInventory(lines, callback);
  expect(callback.mock.calls).toEqual([
    [[{ productId: 1 }]],
    [[{ productId: 1 }]],
    ['Quá hạn', false],
    [expect.objectContaining({ status: 400 })],
  ]);
  // Header values arrive as text, so 5 becomes '5'. Both uploads send a JSON string that itself
  // holds JSON: `list` is already JSON text and is encoded once more, `lines` is encoded twice.
  expect(server.mock.calls).toEqual([
    ['stock/getlist', expect.objectContaining({ ShopId: '5', WorkDate: '20270101' }), undefined],
    ['stock/listwarehouse', expect.anything(), undefined],
    ['stock/savebyshop', expect.anything(), JSON.stringify(list)],
    ['stock/uploadwarehouse', expect.anything(), JSON.stringify(JSON.stringify(lines))],
  ]);
});

/**
 * The lists fall back to an empty reply and so pass [], the store's upload passes the error text,
 * and the warehouse upload alerts without calling back.
 */
const requests: [name: string, send: () => Promise<void>, heard: unknown[][], alert: string[][]][] = [
  ['GetListInventory', () => GetListInventory({ ShopId: 5, WorkDate: 20270101 }, callback), [[[]]], []],
  ['GetListWarehouse', () => GetListWarehouse(callback), [[[]]], []],
  ['UploadInventoryByEmployee', () => UploadInventoryByEmployee(list, callback), [['ERROR: cut', false]], []],
  ['uploadTotalInventory', () => uploadTotalInventory(lines, callback), [], [['Error: cut']]],
];

test.each(requests)('%s ends when the server can not be reached', async (_, send, heard, alert) => {
  server.mockRejectedValue(new Error('cut'));
  await send();
  expect([callback.mock.calls, jest.mocked(alertError).mock.calls]).toEqual([heard, alert]);
});

// The fourth request is left out because `uploadTotalInventory` does not check the network before
// it sends.
test.each(requests.slice(0, 3))('without a network, %s only shows an error', async (_, send) => {
  fakeNetwork.set({ connected: false });
  await send();
  expect([server, callback].map((heard) => heard.mock.calls)).toEqual([[], []]);
  expect(alertError).toHaveBeenCalledWith(noNetwork);
});
