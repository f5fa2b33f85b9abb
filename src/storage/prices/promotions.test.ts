/*
 * Sends one promotion twice with the network check and the dialogs mocked, and looks at the body
 * that reaches fetch. The first send finds no network, so it ends with an alert and no request.
 * The second goes through and returns the server's reply.
 */
import { checkNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import { PromotionUpload } from './earlier';
import type { Promotion } from './promotions';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/network/network', () => ({
  ...jest.requireActual('@/core/network/network'),
  checkNetwork: jest.fn(),
}));

test('promotions are sent to their own address, but not without a network', async () => {
  const fetched = jest.fn();
  globalThis.fetch = async (_, options) => {
    fetched(JSON.parse(String(options?.body)));
    return Response.json({ status: 200 });
  };
  const entry = { guiId: 'g', titlePromotion: null, content: 'Tặng loa', toDate: 20270131 } as Promotion;
  const send = () => PromotionUpload([entry], [], { shopId: 5, workDate: 20270101 });

  // The first value answers one check only; later checks get true.
  jest.mocked(checkNetwork).mockResolvedValueOnce(false).mockResolvedValue(true);
  expect(await send()).toBeUndefined();
  expect([jest.mocked(plainAlert).mock.calls.length, fetched.mock.calls.length]).toEqual([1, 0]);
  expect(await send()).toEqual({ status: 200 });
  // Details is JSON text within the JSON body, so it is taken out and parsed separately. The null
  // title arrives as an empty text.
  const [{ Details, ...body }] = fetched.mock.lastCall ?? [];
  expect(body).toEqual({ ShopId: 5, WorkDate: '2027-01-01', Photos: '[]' });
  expect(JSON.parse(Details)).toEqual([{ guiId: 'g', title: '', content: 'Tặng loa', toDate: 20270131 }]);
});
