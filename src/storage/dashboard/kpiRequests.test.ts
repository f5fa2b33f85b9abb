import { DashboardAPI } from './DashboardAPI';
import { DataKPI, type ScoreKPIGroup, UploadScoreKPI } from './kpiRequests';

const server = jest.fn();
const answering = (text: string) => {
  globalThis.fetch = server.mockReset().mockImplementation(async () => new Response(text));
};
const heard = jest.fn();
beforeEach(() => {
  heard.mockReset();
  jest.spyOn(console, 'log').mockReturnValue();
});

test.each<[string, string, unknown[][]]>([
  ['a checklist', '{"statusId":200,"data":[{"groupId":1,"owner":9}]}', [[[{ groupId: 1, owner: 9 }], null]]],
  ['a refusal', '{"statusId":500,"messager":"no","data":[]}', []],
  ['no JSON', '<html>', [[[], 'Lỗi truy cập API']]],
])('the callback of a checklist request after %s', async (_, reply, calls) => {
  answering(reply);
  await DataKPI(7, 0, '20270310', heard);
  expect(heard.mock.calls).toEqual(calls);
  expect(server.mock.lastCall[1].headers).toMatchObject({ UserId: '7', ShopId: '0', WorkDate: '20270310' });
});

test('a checklist is sent back whole, and a failure does not count as an acceptance', async () => {
  answering('');
  const checklist = [{ groupId: 1, owner: 9, detail: '[{"KPIId":1}]' }] as unknown as ScoreKPIGroup[];
  const lost = { isAccepted: false, isLost: true, text: 'Lỗi truy cập API' };
  expect(await UploadScoreKPI(checklist)).toMatchObject(lost);
  expect(JSON.parse(JSON.parse(server.mock.lastCall[1].body))).toEqual(checklist);
});

test.each([
  ['{"statusId":500,"data":{"table":[]}}', 1],
  ['{"statusId":500,"data":[]}', 0],
  ['{"statusId":200}', 0],
])('the lists of the bonus %s are passed on %i times, and its month is sent unchanged', async (reply, times) => {
  answering(reply);
  await DashboardAPI.GetDataIncentive('{ "month":3,"year" : 2027}', heard);
  expect(heard).toHaveBeenCalledTimes(times);
  expect(JSON.parse(server.mock.lastCall[1].body)).toBe('{ "month":3,"year" : 2027}');
});

const { DataSummary, GetDailySummary, ZephSummaryTop } = DashboardAPI;
test.each<[string, (onData: typeof heard) => Promise<void>, number, object, unknown[][]]>([
  ['rows without a status', (on) => DataSummary('KPI5', on), 200, { data: [{ a: 1 }] }, [[[{ a: 1 }]]]],
  ['rows of a failed response', (on) => DataSummary('KPI5', on), 500, { data: [{ a: 1 }] }, []],
  ['an empty refusal', (on) => DataSummary('KPI5', on), 200, { statusId: 500, data: [] }, []],
  ['lists without a status', GetDailySummary, 200, { data: { table: [{}] } }, [[{ table: [{}] }]]],
  ['empty lists of a refusal', GetDailySummary, 200, { statusId: 500, data: { table: [] } }, []],
  ['what has to be accepted', ZephSummaryTop, 200, { data: [{ a: 1 }] }, []],
])('the callback of a request for figures after %s', async (_, ask, status, reply, calls) => {
  globalThis.fetch = async () => Response.json(reply, { status });
  await ask(heard);
  expect(heard.mock.calls).toEqual(calls);
});

const row = { shopId: 5 };
test.each<[string, object, object[] | undefined]>([
  ['rows of a refusal', { statusId: 500, data: [row] }, [row]],
  ['an empty list without a status', { data: [] }, []],
  ['an acceptance without a list', { statusId: 200, messager: 'ok', data: '' }, []],
  ['an empty refusal', { statusId: 500, messager: 'no', data: [] }, undefined],
])("the figures of a manager's stores after %s", async (_, reply, found) => {
  answering(JSON.stringify(reply));
  await DashboardAPI.GetSummaryDisplayStatus(heard);
  await DashboardAPI.GetDataRequiredReport(5, 1, heard);
  await DashboardAPI.GetSummaryDataByShop(5, heard);
  expect(heard.mock.calls).toEqual(Array(3).fill(found ? [found, null] : [[], 'Lỗi dữ liệu: no']));
  expect(await DashboardAPI.GetShareReport(1, 20270310)).toEqual(found);
});
