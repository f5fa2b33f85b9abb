import { keyValue } from '@/platform/keyValue';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { syncAttendance } from './useOpenStore';

test.each([
  ['10:15', '08', 1],
  ['10:15', '09', 0],
  ['08:00', '17', 1],
  ['01:59', null, 0],
  ['02:00', null, 1],
])('at %s, after a sync at %s', async (time, last, syncs) => {
  jest.useFakeTimers({ now: new Date(`2027-01-05T${time}`), doNotFake: ['nextTick', 'setImmediate'] });
  const sync = jest.spyOn(AttendantAPI, 'SyncFromServer').mockReset().mockResolvedValue();
  await keyValue.clear();
  if (last) await keyValue.set('ATTENDANT', last);
  await syncAttendance({ shopId: 5, auditDate: 20270105 });
  expect(sync.mock.calls).toEqual(Array(syncs).fill([{ shopId: 5, workDate: 20270105 }]));
  jest.useRealTimers();
});
