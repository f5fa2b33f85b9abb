import { fakeNetwork } from '@/platform/network/index.fake';
import { deliver } from './ask';
import type { Endpoint } from './request';

jest.spyOn(console, 'log').mockReturnValue();

const usual: Endpoint<object | null> = {
  method: 'POST',
  address: 'x',
  failure: { statusId: 500, messager: 'Lỗi api' },
};
const answers = (status: number, body: string | object) => async () =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
const page = '<html>Bad gateway</html>';
const said = (statusId: number, messager = 'Quá hạn') => ({ statusId, messager });

afterEach(() => fakeNetwork.set({ connected: true, reachable: true }));

test.each<[what: string, becomes: string, answer: () => Promise<Response>, endpoint?: Partial<typeof usual>]>([
  ['the usual acceptance', 'accepted', answers(200, said(200, 'Đã gửi'))],
  ['the number that photo files accept by', 'accepted', answers(200, { status: 100 }), { accepted: [100] }],
  ['another number than that', 'refused', answers(200, { status: 200 }), { accepted: [100] }],
  ['a text without a status, where plans take it', 'accepted', answers(200, { messeger: 'Ok' }), { unnamed: 'text' }],
  ['the same elsewhere', 'lost', answers(200, { messeger: 'Ok' })],
  ['a list without a status, about an order', 'accepted', answers(200, [{ messager: 'Ok' }]), { unnamed: 'list' }],
  ['a list whose first record refuses', 'refused', answers(200, [said(400)]), { unnamed: 'list' }],
  ['nothing, where any answer will do', 'accepted', answers(200, ''), { unnamed: 'any' }],
  ['an answer without content there', 'accepted', async () => new Response(null, { status: 204 }), { unnamed: 'any' }],
  ['a bare value there', 'accepted', answers(200, '1'), { unnamed: 'any' }],
  ['a web page there', 'lost', answers(200, page), { unnamed: 'any' }],
  ['a failed gateway there', 'lost', answers(504, { Message: 'Endpoint request timed out' }), { unnamed: 'any' }],
  ['a refusal', 'refused', answers(200, said(400))],
  ['a refusal by HTTP alone', 'refused', answers(413, page)],
  ['a fault of the server, with its reason', 'refused', answers(500, said(500))],
  ['a reason without a number', 'refused', answers(500, { messager: 'Trùng dữ liệu' })],
  ['a fault without a reason', 'lost', answers(200, { statusId: 500 })],
  ['a fault in the words of a framework', 'lost', answers(500, { Message: 'An error has occurred.' })],
  ['a page of the gateway', 'lost', answers(502, page)],
  ['silence', 'lost', () => Promise.reject(new TypeError('Failed to fetch'))],
])('%s: %s', async (_, becomes, answer, endpoint = {}) => {
  globalThis.fetch = answer;
  const { isAccepted, isLost } = await deliver({ ...usual, ...endpoint });
  expect([isAccepted, isLost]).toEqual([becomes === 'accepted', becomes === 'lost']);
});

test('without a network nothing was sent; a missing reason is replaced by a general text', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  fakeNetwork.set({ connected: false });
  expect(await deliver(usual)).toMatchObject({ isAccepted: false, isLost: false, text: 'Lỗi api' });
  fakeNetwork.set({ connected: true });
  for (const answer of [globalThis.fetch, answers(413, page)]) {
    globalThis.fetch = answer;
    expect((await deliver({ ...usual, failure: null })).text).toMatch(/^Kết nối với hệ thống thất bại/);
  }
});
