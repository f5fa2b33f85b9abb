import { type Check, clockIsRight, online } from '@/core/checks/checks';
import { CheckLocation } from '@/core/location/permission';
import type { Position } from '@/platform/location/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { storeSettings } from '@/storage/visits/storeSettings';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import type { DayCode } from './sendMark';

interface ListStep {
  code: DayCode;
  info: WorkingInfo;
  position: Position | undefined;
  locate: () => unknown;
}

/** The checks before the day starts or ends from the store list. */
export const listChecks: readonly Check<ListStep>[] = [
  ({ position, locate }) =>
    !(position?.latitude && position.longitude) && {
      text: 'Chưa lấy đuọc vị trí, vui lòng thử lại sau vài giây',
      by: 'toast',
      next: () => CheckLocation(locate),
    },
  online('info'),
  clockIsRight,
  async ({ code, info }) =>
    code === 'Z' &&
    storeSettings(info.end).isNoteStop === 1 &&
    !(await AttendantAPI.checkHaveAttendant()) && { note: ['NOTE', 'Nhập lí do chưa check In/Out Shop'] },
];
