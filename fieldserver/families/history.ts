import type { HistoryEmployee, ServedRow } from '../../src/attendance/history/history.ts';
import type { Employee } from '../../src/core/session/record.ts';
import { hoursText } from '../clock.ts';
import { found, get } from '../request.ts';
import { membersOf } from './timesheets.ts';
import { type Visit, visitsOf } from './visits.ts';

const photosOf = ({ marks }: Visit) =>
  marks.map(({ type, photoPath, metres, time }) => ({
    AttendantPhoto: photoPath,
    AttendantType: type % 2 ? 'Giờ ra' : 'Giờ vào',
    Distance: `${metres.toLocaleString('en')} m`,
    AttendentTime: time,
  }));

const history = get('attendants/history', (call) => {
  const day = Number(call.header('AttendantDate'));
  const rows = membersOf(call.employee).flatMap((member) => {
    const visitsOn = visitsOf(call, member.employeeId);
    return visitsOn(day).map((visit): ServedRow => {
      const { shopId, shopName = null, shopCode = null, address = null, imageUrl = null } = visit.store;
      return {
        ...member,
        shopId,
        shopName,
        shopCode,
        address,
        shiftName: 'Hành chính',
        isShowOverView: imageUrl ? 1 : 0,
        overViewPath: imageUrl,
        totalTime: hoursText(visit.minutes),
        overTime: visit.overtime ? hoursText(visit.overtime * 60) : '0',
        photoList: JSON.stringify(photosOf(visit)),
      };
    });
  });
  return found({ table: rows, table1: employeesOf(call.employee) });
});

const employeesOf = (employee: Employee): HistoryEmployee[] =>
  membersOf(employee).map(({ employeeCode, employeeName }) => ({
    name: `${employeeCode} - ${employeeName}`,
    employeeName,
    employeeCode,
  }));

export const historyRequests = [history];
