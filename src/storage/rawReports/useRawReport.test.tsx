import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TODAY } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import { bindController } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import { hasUnsaved } from '@/core/view/unsaved';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '../database';
import { noteRequest } from '../visits/reportState';
import { insertRawReport } from './rawReports';
import { type RawReportOptions, useRawReport } from './useRawReport';

jest.mock('@/core/overlay/toasts');

interface Item {
  name: string;
  value?: number;
}
const yesterday = TODAY - 1;
const empty: Item[] = [{ name: 'A' }, { name: 'B' }];
const copyOf = (rows: Item[], more?: object) => ({
  statusId: 200,
  data: [{ jsonData: JSON.stringify(rows), isUploaded: 0, ...more }],
});

/** The server's answers, and what it was asked. */
const answers = { load: jest.fn(), send: jest.fn() };
const asked: { load: object[]; send: { reportDate: number; jsonData: string }[] } = { load: [], send: [] };

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  Object.assign(asked, { load: [], send: [] });
  answers.load.mockReset().mockResolvedValue(copyOf(empty));
  answers.send.mockReset().mockResolvedValue({ statusId: 200, messager: 'Đã gửi' });
  globalThis.fetch = async (address, options) => {
    const kind = String(address).endsWith('uploadraw') ? 'send' : 'load';
    const body = JSON.parse(String(options?.body));
    asked[kind].push(typeof body === 'string' ? JSON.parse(body) : body);
    return new Response(JSON.stringify(await answers[kind]()));
  };
});

async function open(options?: RawReportOptions<Item>, auditDate = TODAY, workDate = auditDate) {
  const store = configureStore();
  const controller = bindController(store.dispatch);
  await controller.SetShopInfo({ shopId: 5, auditDate });
  await controller.SetReport({ workId: 7, shopId: 5, workDate });
  await controller.SetKpiInfo({ id: 12 });
  const { result } = await renderHook(() => useRawReport<Item>(options), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.rows).toBeDefined());
  const type = (name: string, value: number) =>
    act(async () => result.current.edit((rows) => rows.map((row) => (row.name === name ? { ...row, value } : row))));
  const send = (data?: unknown) => act(() => result.current.send(data));
  const values = () => result.current.rows?.map(({ value }) => value);
  return { report: () => result.current, type, send, values };
}

const stored = () => query('SELECT reportDate, jsonData, isUploaded FROM mobileRaw');
const sentValues = () => asked.send.map(({ jsonData }) => (JSON.parse(jsonData) as Item[]).map(({ value }) => value));

test("the report of yesterday's visit is read, saved and sent under its own day, and then locked", async () => {
  const { report, type, values } = await open({}, yesterday);
  expect(asked.load).toEqual([{ shopId: 5, reportId: 12, workDate: yesterday }]);
  await act(async () => {
    for (const name of ['A', 'B']) {
      report().edit((rows) => rows.map((row) => (row.name === name ? { ...row, value: 1 } : row)));
    }
  });
  await act(async () => void (await Promise.all([report().send(), report().send()])));
  expect(asked.send).toMatchObject([{ reportDate: yesterday }]);
  expect(sentValues()).toEqual([[1, 1]]);
  expect(report()).toMatchObject({ isSent: true, busy: false });
  await type('A', 2);
  expect(values()).toEqual([1, 1]);
  expect(await stored()).toMatchObject([{ reportDate: yesterday, isUploaded: 1 }]);
});

test('a visit from the history shows the report of its day', async () => {
  await insertRawReport({ shopId: 5, reportDate: yesterday, jsonData: '[{"name":"A","value":3}]' }, 12);
  expect((await open({}, TODAY, yesterday)).values()).toEqual([3]);
});

test.each<[string, RawReportOptions<Item>]>([
  ['a report that is locked when sent', {}],
  ['a report that is sent again and again', { again: true }],
  ['a report that the server keeps', { realtime: true }],
])('%s can not be changed while it is being sent', async (_, options) => {
  const { report, type, values } = await open(options);
  await type('A', 1);
  let arrive = (_: unknown) => {};
  answers.send.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  let sending: Promise<unknown> | undefined;
  await act(async () => {
    sending = report().send();
  });
  await waitFor(() => expect(asked.send.length).toBe(1));
  await type('B', 2);
  await act(async () => {
    arrive({ statusId: 200 });
    expect(await sending).toEqual({ statusId: 200 });
  });
  // The other reports start from the server's copy, which is empty here.
  expect(values()).toEqual(report().isSent ? [1, undefined] : [undefined, undefined]);
  expect(sentValues()).toEqual([[1, undefined]]);
});

test('a report that a manager asks for again is open, and can be sent once more', async () => {
  const shown = await open();
  await shown.type('A', 1);
  await shown.send();
  await act(() => noteRequest({ shopId: 5, reportId: 12, workDate: TODAY }));
  await waitFor(() => expect(shown.report().isSent).toBe(false));
  const again = await open();
  expect(again.report().isSent).toBe(false);
  await again.type('B', 2);
  await again.send();
  expect(sentValues()).toEqual([
    [1, undefined],
    [1, 2],
  ]);
  expect(again.report().isSent).toBe(true);
});

test.each<[string, unknown, unknown[]]>([
  ['comes', copyOf([{ name: 'A', value: 7 }]), [7]],
  ['is refused', { statusId: 500 }, [1, undefined]],
  ['does not come', null, [1, undefined]],
])("unsent entries are only replaced if the server's copy arrives: it %s", async (_, reply, shown) => {
  const { type } = await open();
  await type('A', 1);
  answers.load.mockResolvedValueOnce(reply);
  expect((await open({ fresh: true })).values()).toEqual(shown);
  expect((await open()).values()).toEqual(shown);
});

test('a report that is sent again starts from the copy of the server', async () => {
  const { report, type, send, values } = await open({ again: true });
  await type('A', 1);
  answers.load.mockResolvedValue(copyOf([{ name: 'A', value: 7 }], { isUploaded: 1 }));
  await send();
  expect(values()).toEqual([7]);
  await type('A', 8);
  expect(values()).toEqual([8]);
  expect(report().isSent).toBe(false);
});

test("sent rows stay if the server's copy does not come, and can be sent again", async () => {
  const { type, send, values } = await open({ again: true });
  await type('A', 1);
  answers.load.mockRejectedValueOnce(new Error('offline'));
  await send();
  expect(values()).toEqual([1, undefined]);
  await send();
  expect(sentValues()).toEqual([
    [1, undefined],
    [1, undefined],
  ]);
});

test('rows can be made on the phone, and a reload replaces them', async () => {
  answers.load.mockRejectedValueOnce(new Error('offline'));
  const { report, type, values } = await open({ seed: async () => [{ name: 'A', value: 3 }] });
  expect(ToastError).not.toHaveBeenCalled();
  expect(await stored()).toEqual([{ reportDate: TODAY, jsonData: '[{"name":"A","value":3}]', isUploaded: 0 }]);
  await type('A', 4);
  fakeNetwork.set({ reachable: false });
  await act(() => report().reload());
  expect(values()).toEqual([4]);
  fakeNetwork.set({ reachable: true });
  await act(() => report().reload());
  expect(values()).toEqual([undefined, undefined]);
});

test('a copy that arrives after another entry replaces nothing', async () => {
  const { report, type, send } = await open();
  await type('A', 1);
  let arrive = (_: unknown) => {};
  answers.load.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  let reloading: Promise<unknown> | undefined;
  await act(async () => {
    reloading = report().reload();
  });
  await waitFor(() => expect(asked.load.length).toBe(2));
  await type('B', 2);
  await act(async () => {
    arrive(copyOf(empty));
    await reloading;
  });
  await send();
  expect(sentValues()).toEqual([[1, 2]]);
});

test('a change of what is shown is saved with the next entry', async () => {
  const { report, type } = await open();
  await act(async () => report().put((rows) => rows.map((row) => ({ ...row, value: 5 }))));
  expect(await stored()).toMatchObject([{ jsonData: JSON.stringify(empty) }]);
  await type('B', 2);
  expect(await stored()).toMatchObject([{ jsonData: expect.stringContaining('"value":5') }]);
});

test('a fresh opening asks the server though the phone has a record', async () => {
  const record = { shopId: 5, reportDate: TODAY, jsonData: '[]' };
  await insertRawReport(record, 12);
  expect((await open()).values()).toEqual([]);
  expect((await open({ fresh: true })).values()).toEqual([undefined, undefined]);
});

test('a report that the server keeps leaves nothing on the phone', async () => {
  answers.load.mockResolvedValue(copyOf(empty, { isUploaded: 1, config: '{}' }));
  const { report, send } = await open({ realtime: true });
  expect(report()).toMatchObject({ isSent: true, rows: empty, served: { config: '{}' } });
  await send([{ value: 5 }]);
  expect(sentValues()).toEqual([[5]]);
  expect(await stored()).toEqual([]);
});

test.each<[string, unknown[], number]>([
  ['a report without rows', [{ jsonData: null, isUploaded: 0 }], 0],
  ['a report that leaves its rows out', [{ config: '{}', isUploaded: 0 }], 0],
  ['a list', [{ name: 'A' }, { name: 'B' }], 2],
])('%s from the server shows as many rows as it has', async (_, data, count) => {
  answers.load.mockResolvedValue({ statusId: 200, data });
  expect((await open({ realtime: true })).report()).toMatchObject({ rows: { length: count }, error: undefined });
});

test('the application does not restart while the screen has entries that are saved nowhere else', async () => {
  const { type, send } = await open({ realtime: true });
  await type('A', 1);
  answers.send.mockRejectedValueOnce(new Error('offline'));
  await send();
  expect(hasUnsaved()).toBe(true);
  await send();
  expect(hasUnsaved()).toBe(false);
});

test.each<[string, RawReportOptions<Item>, unknown, string]>([
  ['a refusal', {}, { statusId: 500, messager: 'Hết hạn' }, 'Lỗi: Hết hạn'],
  ['a broken answer', { realtime: true }, { statusId: 200, data: [{ jsonData: '{' }] }, 'Lỗi: '],
])('the user is told about %s, and no empty report is sent', async (_, options, reply, text) => {
  answers.load.mockResolvedValueOnce(reply);
  const { report, send, values } = await open(options);
  expect(values()).toEqual([]);
  expect(ToastError).toHaveBeenCalledWith(expect.stringContaining(text));
  await send();
  expect(asked.send).toEqual([]);
  await act(() => report().load());
  await send();
  expect(sentValues()).toEqual([[undefined, undefined]]);
});
