import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { emit } from '@/core/events/events';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { bindController } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { photos } from '@/storage/tables';
import { useNextMark } from './useNextMark';

jest.mock('@/core/overlay/toasts');

const navigate = jest.fn();
const isFocused = jest.fn(() => true);
const navigation = { navigate, isFocused } as unknown as Navigation;
const askNote = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-420);
  fakePermissions.set('location', 'granted');
  eraseDatabases();
  await UpGradeDB();
});

async function open(config: object, workDate = today()) {
  const store = configureStore();
  const controller = bindController(store.dispatch);
  await controller.SetShopInfo({ shopId: 5, latitude: 10, longitude: 106, config: JSON.stringify(config) });
  await controller.SetReport({ shopId: 5, shopCode: 'S5', workDate, workStatus: 1 });
  const { result } = await renderHook(() => useNextMark(navigation, [], askNote), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { press: () => act(() => result.current.take(0)) };
}

const note = (text: string) => act(async () => emit('CAMERA_NOTE', text));
const isTaken = () => Insert(photos, [{ reportId: 1, shopId: 5, photoDate: today(), photoType: '0' }]);
const refusal = 'Vui lòng kiểm tra lại quyền truy cập vị trí của thiết bị';

test('a mark opens the camera, or first the collection of positions if the store asks for it', async () => {
  await (await open({})).press();
  await (await open({ locationTracking: '1' })).press();
  const mark = { reportId: 1, photoType: 0, shopId: 5, shopCode: 'S5', shopLat: 10, shopLong: 106 };
  expect(navigate.mock.calls).toEqual([
    ['Camera', expect.objectContaining({ ...mark, guiId: expect.any(String) })],
    ['locationtracking', expect.objectContaining(mark)],
  ]);
});

test('the camera does not open for a store that the user has left during the checks', async () => {
  const { press } = await open({});
  isFocused.mockReturnValueOnce(false);
  await press();
  expect(navigate).not.toHaveBeenCalled();
});

test('somebody who has refused the location is asked again, and can then take the mark', async () => {
  fakePermissions.set('location', 'denied', 'granted');
  await (await open({})).press();
  expect([navigate.mock.calls.length, jest.mocked(ToastError).mock.calls]).toEqual([1, []]);
});

test('a note opens the camera with its text, but not for a mark that is already taken', async () => {
  const { press } = await open({ shopNote: 1 });
  await note('too early');
  await press();
  expect(askNote).toHaveBeenCalledWith('SHOPNOTE', 'Nhập ghi chú (Nếu có)');
  expect(navigate).not.toHaveBeenCalled();
  await note('Kẹt xe');
  expect(navigate.mock.calls).toEqual([['Camera', expect.objectContaining({ photoType: 0, photoDesc: 'Kẹt xe' })]]);
  await isTaken();
  await note('Kẹt xe');
  expect([navigate.mock.calls.length, jest.mocked(ToastError).mock.calls]).toEqual([1, [[refusal]]]);
});

test.each<[string, string, () => unknown, number]>([
  ['that is taken', refusal, isTaken, today()],
  ['without the location', refusal, () => fakePermissions.set('location', 'blocked'), today()],
  ['of another day', 'Bạn không được chấm công ngày cũ', () => {}, today() - 1],
])('a mark %s opens no camera', async (_, text, prepare, day) => {
  await prepare();
  await (await open({}, day)).press();
  expect([navigate.mock.calls, jest.mocked(ToastError).mock.calls]).toEqual([[], [[text]]]);
});
