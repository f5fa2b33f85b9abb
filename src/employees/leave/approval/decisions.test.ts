import { firstStop } from '@/core/checks/checks';
import type { ResignRequest } from '@/storage/employee/Employee';
import { type Decision, decided, decisionChecks } from './decisions';

const row = { id: 1, fromDate: 20270310, confirm: 3, confirmNote: null } as ResignRequest;

test.each<[Decision, string | undefined]>([
  [{}, 'Bạn chưa chọn đồng ý/từ chối yêu cầu'],
  [{ isConfirm: null, confirmNote: 'Không có người thay' }, 'Bạn chưa chọn đồng ý/từ chối yêu cầu'],
  [{ isConfirm: 1 }, undefined],
  [{ isConfirm: 0 }, 'Bạn chưa ghi chú lí do từ chối'],
  [{ isConfirm: 0, confirmNote: '' }, 'Ghi chú quá ngắn, ít nhất 5 kí tự'],
  [{ isConfirm: 0, confirmNote: 'abcde' }, undefined],
])('the decision %j', async (decision, text) =>
  expect((await firstStop(decisionChecks, { ...row, ...decision }))?.text).toBe(text),
);

test('a decision is sent with the whole request', () =>
  expect(decided({ ...row, isConfirm: 0, fromDate: '20270312' }, 'Bảo')).toEqual({
    ...row,
    isConfirm: 0,
    fromDate: '20270312',
    confirm: 0,
    confirmContent: 'Từ chối',
    confirmDate: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d$/),
    notifyContent: expect.stringMatching(/^Quản lí Bảo đã Từ chối yêu cầu xin nghỉ việc vào .+\.$/),
  }));
