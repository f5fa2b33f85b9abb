import { type Flag, listIn, recordIn } from '@/core/format/read';
import { checkNetwork } from '@/core/network/network';
import { ask, get, postTwice, tell } from '@/core/request/ask';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { accessLog } from '../download/deviceLog';
import { goWith } from './photos';

type Text = string | null;

/** Whether the account may be used on a phone. */
export interface DeviceAccess {
  /** 0: the server has not registered the phone for the account. */
  access: number;
  message: string | null;
}

/** What the server says of the employee's own data. */
export interface ProfileCheck {
  /** 500: something is missing. */
  status: number | string;
  /** 1: the employee must add the missing data now. 0: that can wait. */
  isConstraint: number;
  message: string | null;
}

/** The employee's own data, by the keys of the fields that show them. */
export type ProfileRecord = Record<string, unknown>;

/** A group of fields. Consecutive groups with the same `GroupId` share the header of the first. */
export interface EmployeeInfoGroup {
  GroupId: Flag;
  GroupName?: Text;
  /** 1: the employee may change it. */
  isEditData?: Flag;
  /** 1: it begins open. */
  isOpen?: Flag | boolean;
  DetailList?: EmployeeInfoField[];
}

export interface EmployeeInfoField {
  ItemId?: Flag;
  ItemName?: Text;
  /** The key of the field's value in the `ProfileRecord`. */
  Ref_Code: string;
  /** What kind of field it is. */
  Ref_Name?: Text;
  Ref_Id?: Flag;
  IsRequired?: Flag;
  /** The least length of a required value. */
  MaxLength?: Flag;
  /** 1: it is only shown. */
  IsLock?: Flag;
  DescriptionName?: Text;
  /** JSON: what can be chosen, by its `itemName`. */
  FilterList?: Text;
}

/** What the server allows for a resignation. */
export interface ConfigResign {
  isShowResign?: Flag;
  minDateResign?: Flag;
  selectPastDate?: Flag;
  resignLetterSample?: Text;
  isCheckFile?: Flag;
  resignConfirmNote?: Text;
}

/** What the server allows for maternity leave. */
export interface ConfigMaternity {
  isShowMaternity?: Flag;
  minDateMaternity?: Flag;
  selectPastDate?: Flag;
  maternityLetterSample?: Text;
  isCheckFile?: Flag;
  resignConfirmNote?: Text;
  /** JSON: the reasons, of which the first is chosen in advance. */
  reasonMaternityDefault?: Text;
  maxMonthResign?: Flag;
}

export interface Profile {
  record: ProfileRecord;
  groups: EmployeeInfoGroup[];
  configResign: ConfigResign;
  configMaternity: ConfigMaternity;
}

export interface SupportContact {
  FullName?: Text;
  Description?: Text;
  PhoneNumber?: Text;
  Email?: Text;
}

const failure = (statusId: number) => (error: Error) => ({ statusId, messager: `Lỗi: ${error.message}` });
const access: Endpoint<ApiReply> = { method: 'POST', address: 'employee/deviceaccess', failure: failure(404) };
const registry: Endpoint<ApiReply> = { address: 'employee/registry', patience: 30_000, failure: failure(500) };

const profile: Endpoint<ApiReply> = { address: 'employee/checkprofile', failure: failure(500) };

type OnReply = (reply: ApiReply) => unknown;

/** Undefined if a part can't be read, because an incomplete profile would be saved over the whole one. */
function profileIn(data: unknown): Profile | undefined {
  const { table, table1, table2 } = recordIn(data) ?? {};
  const record = listIn<ProfileRecord>(table)?.[0];
  const groups = listIn<EmployeeInfoGroup>(listIn(table1)?.[0]?.masterList || []);
  const configs = listIn(table2)?.[0];
  const resign = listIn<ConfigResign>(configs?.configResign || []);
  const maternity = listIn<ConfigMaternity>(configs?.configMaternity || []);
  if (!record || !groups || !resign || !maternity) return;
  return { record, groups, configResign: resign[0] ?? {}, configMaternity: maternity[0] ?? {} };
}

/** The signed-in employee and their phone. Functions that load data throw an error with the text for the user. */
export const EmployeeAPI = {
  getDataEmployeeInfo: () => ask(get('employee/info/data'), {}, ({ data }) => profileIn(data)),
  getDataContactInfo: () =>
    ask(get('employee/info/contact'), {}, ({ data }) =>
      listIn<SupportContact>(listIn(data ?? [])?.[0]?.filterList || []),
    ),
  /** Sends the whole record. `photos` are those that it names for the first time. */
  saveDataEmployeeInfo: (record: ProfileRecord, photos: PhotoInfo[]) =>
    goWith(photos, tell(postTwice('employee/info/save'), { body: record })),
  changePassword: ({ currentPassword, newPassword }: { currentPassword: string; newPassword: string }) =>
    tell(get('employee/changepass'), { headers: { oldpass: currentPassword, newpass: newPassword } }),

  /** The reply has a `DeviceAccess`. The callback is not called while the phone is offline. */
  async UserAccess(deviceId: string, onReply: OnReply): Promise<void> {
    if (await checkNetwork()) await onReply(await request(access, { body: await accessLog(deviceId, null) }));
  },
  /** Asks for the phone to be registered for the signed-in account. */
  async RegistryDevice(deviceId: string, onReply: OnReply): Promise<void> {
    await onReply(await request(registry, { headers: { deviceId } }));
  },
};

/** Undefined after a failure. */
export async function CheckProfileEmployee(): Promise<ProfileCheck | undefined> {
  const reply = await request(profile);
  return statusOf(reply) === 200 ? listIn<ProfileCheck>(reply.data)?.[0] : undefined;
}
