import { type Flag, jsonIn, listIn, recordIn } from '@/core/format/read';
import { type Answer, ask, deliver, get, post, postTwice, rowsOf, tell } from '@/core/request/ask';
import { statusOf } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_EMPLOYEEINFO } from '@/editions/config';
import type { Id } from '../rawReports/rawReports';
import { goWith } from './photos';

type Text = string | null;

/** A request for resignation or maternity leave. It is sent back whole, with its changes. */
export interface ResignRequest {
  /** 0: made by a supervisor. */
  id: number;
  employeeId: number;
  employeeName: Text;
  /** 3 resignation, 4 maternity leave. */
  workingStatus: Flag;
  /** YYYYMMDD */
  fromDate: Flag;
  /** Of maternity leave: the first day back at work. */
  toDate?: Flag;
  notes: Text;
  reasonId: Id;
  reasonResign?: Text;
  /** JSON: the letters, each with the server's path as `photo`. */
  photo: Text;
  /** JSON: the letter as a `ResignFile`. */
  resignFile: Text;
  /** 3 waits, 1 approved, 0 refused. */
  confirm: Flag;
  confirmContent?: Text;
  confirmNote?: Text;
  /** "YYYY-MM-DD HH:mm" */
  confirmDate?: Text;
  createdDate?: Text;
  isConfirm?: Flag;
  /** 1: taken back. */
  isDelete?: Flag;
  notifyContent?: Text;
}

export interface ResignFile {
  filePath: string;
  name: string;
  uri: string;
  size?: number;
}

/** An employee as their supervisor sees them. */
export interface ManagedEmployee {
  employeeId: number;
  employeeCode: Text;
  username: Text;
  /** The name in one of the lists. The other list has it in `employeeName`. */
  fullName: Text;
  employeeName: Text;
  lastName: Text;
  /** The middle and the given name. */
  fisrtName: Text;
  shortName: Text;
  gender: Text;
  /** 1 female, 2 male. */
  genderId: Flag;
  mobile: Text;
  email: Text;
  city: Text;
  address: Text;
  photo: Text;
  /** 1 open, 0 locked. */
  status: Flag;
  userStatus: Text;
  typeName: Text;
  typeOfContract: Text;
  workingStatusName: Text;
  /** 3 resigned, 4 on maternity leave. */
  workingStatusId: Flag;
  /** JSON: the `WorkingStatus`es that the supervisor can choose. */
  workingStatusList: Text;
  /** JSON: the `WorkingStatusReason`s. */
  workingStatusReason: Text;
  /** The period of the working status. */
  fromDate: Flag;
  toDate: Flag;
  reasonId: Id;
  reasonName: Text;
  noteResign: Text;
  notes: Text;
  /** 1: the employee can resign without a letter. */
  isUncheckImage: Flag;
  workingDate: Text;
  holiday: Flag;
  listShopName: Text;
  /** JSON: the employee's stores. */
  dataStore: Text;
  isUseStore: Flag;
  groupType: Text;
}

export interface WorkingStatus {
  Id: number;
  itemName: string;
}

export interface WorkingStatusReason {
  GroupId: Flag;
  GroupName: Text;
  ReasonId: number;
  itemName: string;
}

/** What a supervisor changes. The two forms send some members in different ways. */
export interface EmployeeStatusUpdate {
  employeeId: number;
  fullName: string;
  fisrtName: string;
  lastName: string;
  gender: Text;
  genderId?: Flag;
  mobile: string;
  email: string;
  address?: string;
  city?: string;
  photo: Text;
  workingStatusId?: Flag;
  workingStatusName: Flag;
  fromDate: Flag;
  toDate: Flag;
  status: Flag;
  reasonId: Id;
  reasonName?: Text;
  noteResign?: Text;
}

/** A part of an employee's page. Its index in the list says which part it is. */
export interface EmployeeProfileDetail {
  groupNameVN?: Text;
  /** JSON: its rows. */
  detail?: Text;
}

type TypeGetResign = 'EmployeeBreak' | 'EmployeeConfirm' | 'EmployeeMaternity';

interface LeaveSend {
  notifyNote: 'SEND' | 'DELETE' | 'CONFIRM';
  /** The role code of the employee concerned. */
  group: Text | undefined;
  /** The employee whose request a manager decides. */
  userId?: number;
  /** The photos of the letters. */
  photos?: PhotoInfo[];
}

export interface LeaveAnswer extends Answer {
  /** The request is accepted, but the mail about it was not sent. `text` says so. */
  isMailMissing: boolean;
  /** The request as the server has saved it. */
  saved?: ResignRequest;
}

/** Some servers write the id of what they have saved with a capital. */
const savedIn = (data: unknown) =>
  listIn<ResignRequest & { Id?: number }>(data)?.map(({ Id, ...saved }) => ({ ...saved, id: saved.id ?? Id }))[0];

const leaveSending = (address: string) => {
  const endpoint = postTwice(address);
  const send = async (leave: Partial<ResignRequest>, headers: Omit<LeaveSend, 'photos'>): Promise<LeaveAnswer> => {
    const { reply, ...answer } = await deliver(endpoint, { headers: { userId: 0, ...headers }, body: leave });
    const isMailMissing = statusOf(reply) === 500 && answer.text.includes('mail');
    if (answer.isAccepted || isMailMissing) {
      return { ...answer, isAccepted: true, isMailMissing, saved: savedIn(reply?.data) };
    }
    return { ...answer, isMailMissing, text: answer.isLost ? answer.text : 'lỗi kết nối' };
  };
  return (leave: Partial<ResignRequest>, { photos = [], ...headers }: LeaveSend) =>
    goWith(photos, send(leave, headers));
};

const leaveOf = (address: string) => (typeGetResign: TypeGetResign) =>
  ask(get(address), { headers: { typeGetResign } }, rowsOf<ResignRequest>);

/** Leave, and the employees of a supervisor. Functions that load data throw an error with the text for the user. */
export const Employee = {
  GetEmployeeInfo: () => ask(get('employee/employeeById'), {}, ({ data }) => recordIn(data)),
  SaveProfileEmployee: (record: object) => tell(post('employee/profileupdate'), { body: record }),

  getResignInfo: leaveOf('employee/employeeresigns'),
  getMaternityInfo: leaveOf('employee/employeematernity'),
  sendEmployeeResigns: leaveSending('employee/update/employeeresign'),
  sendEmployeeMaternity: leaveSending('employee/update/employeematernity'),

  /** With the new photo of the employee, if there is one. */
  uploadProfile: (update: EmployeeStatusUpdate, photos: PhotoInfo[]) =>
    goWith(photos, tell(postTwice('employee/update/employeemaintant'), { body: [update] })),
};

/** Asks the server to tell the departments concerned of an approved resignation. */
export const sendMailEmployeeResign = (id: number) =>
  tell(get('employee/sendmailresign'), { headers: { json: JSON.stringify({ id }) } });

/** The working status of an employee: 1 is on trial. */
export const getProfileEmployee = (id: number) =>
  ask(get(URL_EMPLOYEEINFO), { headers: { id } }, (reply) => {
    const { table1 } = { ...recordIn(reply.data), ...recordIn(reply) };
    return listIn<Pick<ManagedEmployee, 'workingStatusId'>>(table1)?.[0];
  });

export const GetEmployeeManager = () =>
  ask(get('employee/employeemaintant'), {}, ({ data }) => listIn<ManagedEmployee>(data ?? []));

export const GetEmployeeDetails = ({ employeeId }: Pick<ManagedEmployee, 'employeeId'>) =>
  ask(get('employee/profile'), { headers: { byEmployeeId: employeeId } }, ({ data }) => {
    const parts = jsonIn(data ?? []);
    // The index of a part says what it is, so a missing one must not move the others.
    return Array.isArray(parts) ? parts.map((part) => recordIn<EmployeeProfileDetail>(part) ?? {}) : undefined;
  });
