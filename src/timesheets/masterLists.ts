import { listIn, recordIn } from '@/core/format/read';
import { statusOf } from '@/core/request/reply';
import { keyValue } from '@/platform/keyValue';
import { TimeSheetAPI } from './TimeSheetAPI';

/** A shift that a day can be given. */
export interface Shift {
  ShiftCode: string;
  ShiftName: string | null;
}

/** Why a day is to be corrected; code 5 stands for a reason in the employee's own words. */
export interface Reason {
  Code: number;
  Reason: string;
}

interface MasterLists {
  shifts: Shift[];
  reasons: Reason[];
}

const MASTER = 'MASTER';

/** The choices for days, kept until the user signs out; nothing while the server could not be asked. */
export async function masterLists(): Promise<MasterLists | undefined> {
  const { shifts, reasons } = recordIn(await masterData()) ?? {};
  return shifts || reasons
    ? { shifts: listIn<Shift>(shifts) ?? [], reasons: listIn<Reason>(reasons) ?? [] }
    : undefined;
}

async function masterData(): Promise<unknown> {
  const kept = await keyValue.get(MASTER);
  if (kept) return kept;
  const reply = await TimeSheetAPI.GetMasterListData();
  if (statusOf(reply) !== 200) return undefined;
  await keyValue.set(MASTER, JSON.stringify(reply.data));
  return reply.data;
}
