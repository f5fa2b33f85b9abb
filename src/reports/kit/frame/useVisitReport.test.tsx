import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { NumberField } from '@/components/number/NumberField';
import type { Check } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { OpenAnew } from '@/core/view/openAnew';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { writingPhotos } from '@/storage/photos/photoChanges';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { finishReport } from '@/storage/send/sendReport';
import { whileUnderway } from '@/storage/send/underway';
import { noteEntry, noteRequest } from '@/storage/visits/reportState';
import { sendButton } from './status';
import { type ReportPlan, useVisitReport } from './useVisitReport';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/core/overlay/toasts');

const facts = jest.fn();
const send = jest.fn();
const openAnew = jest.fn();
const pass: Check<unknown> = () => undefined;
const refuse: Check<unknown> = () => ({ text: 'Thiếu', by: 'toast' });

beforeEach(async () => {
  jest.clearAllMocks();
  eraseDatabases();
  await UpGradeDB();
});

async function open(plan: Partial<ReportPlan<unknown>> = {}, workDate = today()) {
  const store = configureStore();
  const shop = { shopId: 5, auditDate: workDate, config: '{"lockReport":1,"numberAtt":2}' };
  store.dispatch({ type: 'SELECT_SHOP', shopinfo: shop });
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { ...shop, workId: 1, workDate } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 12 } });
  const whole = { checks: [pass], read: facts, send, ...plan };
  const { result } = await renderHook(() => useVisitReport(whole), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <OpenAnew value={openAnew}>{children}</OpenAnew>
      </Provider>
    ),
  });
  return () => result.current;
}

const buttonOf = (report: Parameters<typeof sendButton>[0]) => sendButton(report, () => undefined).iconRight;

test.each<[string, Partial<ReportPlan<unknown>>, day: number, icon: string | undefined, isOpen: boolean]>([
  ['of today', {}, today(), 'cloud-upload-alt', true],
  ['that is being read', { isSent: undefined }, today(), undefined, false],
  ['that is sent', { isSent: true }, today(), undefined, false],
  ['of another day', {}, 20260101, undefined, false],
  ['of another day that any day may send', { closedBy: [] }, 20260101, 'cloud-upload-alt', true],
  ['of a store that was left', { closedBy: ['lock'] }, today(), 'user-lock', true],
])('a report %s', async (_, plan, day, icon, isOpen) => {
  for (const photoType of ['0', '1']) await InsertPhotosItem({ shopId: 5, reportId: 1, photoDate: day, photoType });
  const report = await open(plan, day);
  await waitFor(() => expect(buttonOf(report())).toBe(icon));
  expect(report().isOpen).toBe(isOpen);
});

const visit = { shopId: 5, reportId: 12, workDate: today() };

test('a report is sent once it is accepted, until the manager wants it again or there is a new entry', async () => {
  await finishReport({ ...visit, reportId: 13 });
  let report = await open({ send: () => finishReport(visit) });
  const is = (isOpen: boolean) => waitFor(() => expect([report().isOpen, report().isLoading]).toEqual([isOpen, false]));
  await is(true);
  await act(() => report().submit());
  await is(false);
  await act(() => noteRequest(visit));
  await is(true);
  await act(() => report().submit());
  await is(false);
  await noteEntry(visit);
  report = await open();
  await is(true);
});

test('a report that decides itself that it is sent reopens for the manager until the next send', async () => {
  const reopen = jest.fn();
  const report = await open({ isSent: true, reopen, send: () => finishReport(visit) });
  expect(report().isOpen).toBe(false);
  await act(() => noteRequest(visit));
  await waitFor(() => expect([report().isOpen, reopen.mock.calls.length]).toEqual([true, 1]));
  await act(() => report().submit());
  await waitFor(() => expect([report().isOpen, reopen.mock.calls.length]).toEqual([false, 1]));
});

test('once the attendance is complete, the send button only says why the report cannot be sent', () => {
  sendButton({ isLocked: true, isClosed: false }, send).rightFunc?.();
  expect(ToastSuccess).toHaveBeenCalledWith('Bạn đã hoàn thành chấm công nên không thể gửi dữ liệu báo cáo');
  expect(send).not.toHaveBeenCalled();
});

test('a failed check is shown, and nothing is sent', async () => {
  const report = await open({ checks: [pass, refuse, () => Promise.reject(new Error('too far'))] });
  await act(() => report().submit());
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Thiếu']]);
  expect([send.mock.calls.length, report().busy]).toEqual([0, false]);
});

describe('a number whose field still has the focus when the send button is pressed, as on a phone,', () => {
  const change = jest.fn();
  async function typing(value: number) {
    const rule = { min: 1000, texts: { low: { text: 'Quá nhỏ' } } };
    await render(
      <Provider store={configureStore()}>
        <NumberField label="Giá" value={value} rule={rule} onChange={change} />
      </Provider>,
    );
    const field = screen.getByLabelText('Giá');
    await fireEvent(field, 'focus');
    return field;
  }

  test('stops the send if its field refuses it', async () => {
    const report = await open();
    await typing(9);
    await act(() => report().submit());
    expect([change.mock.calls, send.mock.calls.length]).toEqual([[[null]], 0]);
    send.mockResolvedValueOnce(undefined);
    await act(() => report().submit());
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('is sent whole if its last digit arrives together with the press', async () => {
    const report = await open();
    const field = await typing(100);
    send.mockResolvedValueOnce(undefined);
    await act(() => {
      field.props.onChangeText('1000');
      return report().submit();
    });
    expect([change.mock.calls, send.mock.calls.length]).toEqual([[[1000]], 1]);
  });
});

test('the latest entries are sent once, after the photos are saved; until the reply the report is closed', async () => {
  const report = await open();
  let keep = (_?: unknown) => {};
  const kept = new Promise((end) => (keep = end));
  const photo = writingPhotos({ shopId: 5, reportId: 12, photoDate: today() }, Promise.resolve(), () => kept);
  let answer = (_?: unknown) => {};
  send.mockReturnValueOnce(new Promise((answered) => (answer = answered)));
  facts.mockReturnValueOnce('checked').mockReturnValueOnce('sent');
  let presses: Promise<void>[] = [];
  await act(async () => {
    presses = [report().submit(), report().submit()];
  });
  expect(facts).not.toHaveBeenCalled();
  await act(async () => {
    keep();
    await photo;
  });
  await waitFor(() => expect(send.mock.calls.map(([what]) => what)).toEqual(['sent']));
  expect([report().isOpen, report().busy]).toEqual([false, true]);
  await act(async () => {
    answer();
    await Promise.all(presses);
  });
  expect([report().isOpen, report().busy]).toEqual([true, false]);
});

test('a report that is opened while it is being sent opens anew after the reply', async () => {
  let answer = () => {};
  const arrives = whileUnderway(visit, () => new Promise<void>((answered) => (answer = answered)));
  const report = await open();
  expect([report().isOpen, openAnew.mock.calls.length]).toEqual([false, 0]);
  await act(async () => {
    answer();
    await arrives;
  });
  expect(openAnew).toHaveBeenCalledTimes(1);
});
