import { firstStop } from '@/core/checks/checks';
import { ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { hasEntries, noteEntry } from '@/storage/visits/reportState';
import { hasUnsent, type Waiting } from './unsent';

jest.mock('@/core/overlay/toasts');

const visit = { shopId: 5, reportId: 7, workDate: 20270101 };

test('a report counts as sent again once everything entered since its send is deleted', async () => {
  eraseDatabases();
  await UpGradeDB();
  await noteEntry(visit);
  const press = async (unsent: Waiting['unsent']) => {
    const stop = await firstStop([hasUnsent(async () => [{}])], { visit, unsent });
    await stop?.next?.();
    return [stop?.text, await hasEntries(visit)];
  };
  expect(await press([{}])).toEqual([undefined, true]);
  expect(await press(undefined)).toEqual(['Lỗi dữ liệu trong máy', true]);
  expect(ToastSuccess).not.toHaveBeenCalled();
  expect(await press([])).toEqual([undefined, false]);
  expect(ToastSuccess).toHaveBeenCalledWith('Đã gửi hết dữ liệu');
});
