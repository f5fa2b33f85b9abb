import { confirm, MessageInfo } from '@/core/overlay/dialogs';
import { SaveNextBill, SendInvoice } from '@/storage/trips/trips';
import { cancel, carryOver, saveCost, settle, submit } from './settling';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/trips/trips');

const answer = { isAccepted: true, isLost: false, text: '' };
const trip = { detailId: 5, billInfoId: 7 };
const hotel = { ref_Name: 'hotelCosts', nameVN: 'Khách sạn' } as const;
const showPlace = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(SendInvoice).mockResolvedValue(answer);
  jest.mocked(SaveNextBill).mockResolvedValue(answer);
});

test.each([
  ['a trip is dropped without a note', cancel(trip, ''), 'Bạn chưa nhập ghi chú khi bỏ quyết toán!'],
  ['its note is too short', cancel(trip, '1234'), 'Ghi chú phải lớn hơn 5 kí tự'],
  ['its note is long enough', cancel(trip, '12345'), 'Bỏ quyết toán thành công!'],
  ['a trip is carried over', carryOver(trip, '', { month: 1, year: 2027 }), 'Cập nhật chuyển kỳ sau thành công!'],
  ['the bills are complete', submit(trip, '', true), 'Gửi xác nhận thành công!'],
  ['costs need no note', saveCost({ itemId: 1 }, hotel), 'Cập nhật thông tin Khách sạn thành công'],
  ['costs need one', saveCost({ itemId: 1, isRequestNote: 1 }, hotel), 'Bạn chưa nhập ghi chú khi gửi Khách sạn!'],
])('the user is told the outcome when %s', async (_, settling, text) => {
  const isRefused = /^(Bạn chưa|Ghi chú)/.test(text);
  expect(await settle(settling, showPlace)).toEqual(isRefused ? undefined : answer);
  expect(MessageInfo).toHaveBeenCalledWith(text);
  expect(confirm).toHaveBeenCalledTimes(isRefused ? 0 : 1);
  expect(showPlace).toHaveBeenCalledTimes(isRefused ? 1 : 0);
});

test('a refusal is shown with its reason, and nothing is sent if the user does not agree', async () => {
  jest.mocked(SendInvoice).mockResolvedValue({ isAccepted: false, isLost: false, text: 'Đã khoá sổ' });
  await settle(submit(trip, '', false), showPlace);
  expect(MessageInfo).toHaveBeenCalledWith('Xảy ra lỗi khi Gửi xác nhận chứng từ\nĐã khoá sổ');
  jest.mocked(confirm).mockResolvedValue(false);
  expect(await settle(submit(trip, '', false), showPlace)).toBeUndefined();
  expect(SendInvoice).toHaveBeenCalledTimes(1);
});
