import type { EmployeeStatusUpdate, ManagedEmployee, ResignRequest } from '../../../src/storage/employee/Employee.ts';
import { dayText, now, timeText } from '../../clock.ts';
import { managedEmployees, workingStatus } from '../../data/managedEmployees.ts';
import { random } from '../../data/random.ts';
import { type Call, type FieldRequest, found, get, post, reply } from '../../request.ts';

/** What supervisors have changed. */
const changes = ({ state }: Call) => state.records<Partial<ManagedEmployee>>('managedEmployee');

const dayOf = (day: unknown) => (day ? dayText(Number(day)) : null);

/** The approved resignation of an employee. */
const resignationOf = (employeeId: number, { state }: Call) =>
  state
    .records<ResignRequest>('resignation')
    .all()
    .find((one) => one.employeeId === employeeId && Number(one.confirm) === 1 && !one.isDelete);

const resigned = ({ fromDate, reasonId, reasonResign, notes }: ResignRequest): Partial<ManagedEmployee> => ({
  ...workingStatus(3),
  fromDate: dayOf(fromDate),
  toDate: null,
  reasonId,
  reasonName: reasonResign ?? null,
  notes,
});

const employeesOf = (call: Call): ManagedEmployee[] =>
  managedEmployees(call.world).map((employee) => {
    const resignation = resignationOf(employee.employeeId, call);
    return { ...employee, ...changes(call).get(employee.employeeId), ...(resignation && resigned(resignation)) };
  });

const list = get('employee/employeemaintant', (call) => found(employeesOf(call)));

const update = post<EmployeeStatusUpdate[]>('employee/update/employeemaintant', 'twice', (call) => {
  const [sent] = call.body;
  const employee = employeesOf(call).find(({ employeeId }) => employeeId === sent?.employeeId);
  if (!sent || !employee) return reply(404, 'Không tìm thấy nhân viên');
  // One of the two forms sends the id of the status as its name.
  const status = workingStatus(Number(sent.workingStatusId ?? sent.workingStatusName));
  if (!status.workingStatusName) return reply(400, 'Trạng thái làm việc không đúng');
  const resignation = resignationOf(employee.employeeId, call);
  // An employee who works again has not resigned.
  if (resignation && status.workingStatusId !== 3) call.state.records('resignation').remove(resignation.id);
  changes(call).put(employee.employeeId, {
    ...changes(call).get(employee.employeeId),
    ...sent,
    ...status,
    employeeName: sent.fullName,
    userStatus: Number(sent.status) === 1 ? 'Đang hoạt động' : 'Đã khoá',
    fromDate: dayOf(sent.fromDate),
    toDate: dayOf(sent.toDate),
  });
  return reply(200, 'Đã cập nhật thông tin nhân viên');
});

/** Returns an employee's sales in the last six months, the current one first. */
function salesOf(employeeId: number) {
  const { between } = random(employeeId);
  const [year = 0, month = 0] = timeText().split('-').map(Number);
  return Array.from({ length: 6 }, (_, ago) => {
    const months = year * 12 + month - 1 - ago;
    const [Quantity, Target] = [between(20, 90), 70];
    return {
      Month: (months % 12) + 1,
      Year: Math.floor(months / 12),
      Quantity,
      Amount: Quantity * 7_250_000,
      Target,
      TargetName: 'Chỉ tiêu',
      Percent: Math.round((Quantity * 100) / Target),
    };
  });
}

const details = get('employee/profile', (call) => {
  const employeeId = Number(call.header('byEmployeeId'));
  const stores = call.world.storesOf(employeeId);
  const shifts = stores.slice(0, 4).map(({ shopName }, index) => {
    const [, Month, Day] = timeText(now() + (index + 1) * 86_400_000)
      .slice(0, 10)
      .split('-')
      .map(Number);
    return { Day, Month, ShopName: shopName, ShiftType: index % 2 ? 'Ca chiều' : 'Ca sáng' };
  });
  const block = (groupNameVN: string, rows: object[]) => ({
    groupNameVN,
    detail: rows.length ? JSON.stringify(rows) : null,
  });
  return found([
    null,
    null,
    null,
    block('Doanh số các tháng', salesOf(employeeId)),
    block('Lịch làm việc sắp tới', shifts),
  ]);
});

export const managementRequests: FieldRequest[] = [list, update, details];
