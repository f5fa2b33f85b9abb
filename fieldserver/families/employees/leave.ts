import type { ResignRequest } from '../../../src/storage/employee/Employee.ts';
import { dayNumber, now, timeText } from '../../clock.ts';
import { listRows } from '../../data/lists.ts';
import { accounts } from '../../data/people.ts';
import { type Call, type FieldRequest, found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';

const reasons = listRows.filter(({ ListCode }) => ListCode === 'DetailReasonResign');

/** Returns the resignations that are there from the start. */
function examples(): ResignRequest[] {
  const ask = (id: number, employeeName: string, index: number, asked: Partial<ResignRequest>): ResignRequest => ({
    id,
    employeeId: 900 + id,
    employeeName,
    workingStatus: 3,
    fromDate: dayNumber(20 + id),
    notes: null,
    reasonId: reasons[index]?.Id,
    reasonResign: reasons[index]?.Name,
    photo: '[]',
    resignFile: '{}',
    confirm: 3,
    confirmContent: 'Chờ duyệt',
    confirmNote: null,
    createdDate: timeText(now() - id * 86_400_000),
    isDelete: 0,
    ...asked,
  });
  const letters = JSON.stringify([1, 2].map((page) => ({ photo: `/uploaded/demo/letter-${page}.png` })));
  const decided = { confirmDate: timeText(now() - 3_600_000) };
  return [
    ask(1, 'Võ Thanh Mai', 3, { photo: letters, notes: 'Tôi nhận việc gần nhà từ tháng sau' }),
    ask(2, 'Đặng Hữu Phúc', 2, { ...decided, confirm: 1, confirmContent: 'Đồng ý' }),
    ask(3, 'Ngô Kim Oanh', 0, {
      ...decided,
      confirm: 0,
      confirmContent: 'Từ chối',
      confirmNote: 'Đã đổi ca theo mong muốn của em',
    }),
  ];
}

const kinds = { resignation: 3, maternityLeave: 4 } as const;
type Kind = keyof typeof kinds;

const saved = (state: State, kind: Kind) => state.records<ResignRequest>(kind);

/** Returns all requests of a kind, the newest first. */
function all(state: State, kind: Kind) {
  const kept = saved(state, kind).all();
  const others = kind === 'resignation' ? examples().filter(({ id }) => !kept.some((one) => one.id === id)) : [];
  return [...kept, ...others].sort((one, other) => other.id - one.id);
}

const isOwn =
  ({ employee }: Call) =>
  (request: ResignRequest) =>
    request.employeeId === employee.employeeId;

const list = (path: string, kind: Kind) =>
  get(path, (call) => {
    const requests = all(call.state, kind);
    if (call.header('typeGetResign') !== 'EmployeeConfirm') return found(requests.filter(isOwn(call)).slice(0, 1));
    return found(requests.filter((request) => !isOwn(call)(request) && !request.isDelete));
  });

const nameOf = (employeeId: number) => accounts.find(({ id }) => id === employeeId)?.name ?? null;

const send = (path: string, kind: Kind) =>
  post<ResignRequest>(path, 'twice', (call) => {
    const { body, header, state } = call;
    const requests = all(state, kind);
    const known = requests.find(({ id }) => id === body.id);
    const keep = (request: ResignRequest, text: string) => {
      saved(state, kind).put(request.id, request);
      return { ...reply(200, text), data: [request] };
    };
    if (body.workingStatus !== kinds[kind]) return reply(400, 'Yêu cầu sai loại');
    if (known) {
      if (body.isDelete && Number(known.confirm) === 1) return reply(400, 'Yêu cầu đã được duyệt');
      return keep({ ...known, ...body }, body.isDelete ? 'Đã huỷ yêu cầu' : 'Đã cập nhật yêu cầu');
    }
    const [latest] = requests.filter(({ employeeId }) => employeeId === body.employeeId);
    if (latest && !latest.isDelete) {
      // For a supervisor, an empty list means that there is a request already.
      return header('notifyNote') === 'CONFIRM' ? found([]) : reply(400, 'Yêu cầu trước vẫn còn hiệu lực');
    }
    const request = {
      ...body,
      id: Math.max(10, ...requests.map(({ id }) => id)) + 1,
      employeeName: nameOf(body.employeeId),
      reasonResign: reasons.find(({ Id }) => Id === body.reasonId)?.Name,
      confirmContent: body.confirm === 1 ? 'Đồng ý' : 'Chờ duyệt',
      confirmNote: null,
      createdDate: timeText(),
      isDelete: 0,
    };
    return keep(request, 'Đã gửi yêu cầu');
  });

const mail = get('employee/sendmailresign', () => reply(200, 'Đã gửi mail'));

export const leaveRequests: FieldRequest[] = [
  list('employee/employeeresigns', 'resignation'),
  list('employee/employeematernity', 'maternityLeave'),
  send('employee/update/employeeresign', 'resignation'),
  send('employee/update/employeematernity', 'maternityLeave'),
  mail,
];
