import type { HistoryEmployee, ServedRow } from '../../src/attendance/history/history.ts';
import type { Employee } from '../../src/core/session/record.ts';
import { dayNumber } from '../clock.ts';
import type { StoreRow } from '../data/stores.ts';
import { type Member, shifts, team } from '../data/timesheets.ts';
import { found, get } from '../request.ts';
import type { State } from '../state.ts';
import { marksOf } from './attendants.ts';
import { membersOf } from './timesheets.ts';

interface Photo {
  AttendantPhoto: string;
  AttendantType: string;
  Distance: string;
  AttendentTime: string;
}

const typeOf = (photoType: number) => (photoType % 2 ? 'Giờ ra' : 'Giờ vào');

/** What was recorded at a store; colleagues and earlier days have pictures of the demonstration. */
function photosOf(state: State, member: Member, store: StoreRow, day: number, place: number): Photo[] {
  const recorded = marksOf(state, member.employeeId, day, store.shopId).map((mark) => ({
    AttendantPhoto: mark.photoPath,
    AttendantType: typeOf(Number(mark.photoType)),
    Distance: 'Trong phạm vi cửa hàng',
    AttendentTime: mark.photoFullTime,
  }));
  if (recorded.length || (day === dayNumber() && member === team[0]) || day > dayNumber()) return recorded;
  return ['08:05', '11:40'].slice(0, 2 - (place % 3 === 2 ? 1 : 0)).map((time, photoType) => ({
    AttendantPhoto: `uploaded/demo/store-${(place + photoType) % 7}.png`,
    AttendantType: typeOf(photoType),
    Distance: `${12 + place * 7} m`,
    AttendentTime: time,
  }));
}

const history = get('attendants/history', ({ header, employee, state, world }) => {
  const day = Number(header('AttendantDate'));
  const rows = membersOf(employee).flatMap((member, at) =>
    world.stores.slice(at * 2, at * 2 + 3).map((store, place): ServedRow => {
      const photos = photosOf(state, member, store, day, place);
      return {
        shopId: store.shopId,
        employeeId: member.employeeId,
        shopName: store.shopName ?? null,
        employeeName: member.employeeName,
        employeeCode: member.employeeCode,
        shopCode: store.shopCode ?? null,
        address: store.address ?? null,
        shiftName: shifts[place % 2]?.ShiftName ?? null,
        isShowOverView: store.imageUrl ? 1 : 0,
        overViewPath: store.imageUrl ?? null,
        totalTime: photos.length > 1 ? '3:35' : '0:00',
        overTime: place === 1 && photos.length > 1 ? '1:30' : '0',
        photoList: JSON.stringify(photos),
      };
    }),
  );
  return found({ table: rows, table1: employeesOf(employee) });
});

const employeesOf = (employee: Employee): HistoryEmployee[] =>
  membersOf(employee).map(({ employeeCode, employeeName }) => ({
    name: `${employeeCode} - ${employeeName}`,
    employeeName,
    employeeCode,
  }));

export const historyRequests = [history];
