import { listIn, recordIn } from '@/core/format/read';
import { statusOf } from '@/core/request/reply';
import { keyValue } from '@/platform/keyValue';
import { TimeSheetAPI } from './TimeSheetAPI';

/** A shift that a day can be given. */
interface Shift {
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

/** Loads the shifts and reasons for a day. If that fails, returns those that were loaded last. */
export async function masterLists(): Promise<MasterLists | undefined> {
  const reply = await TimeSheetAPI.GetMasterListData();
  const lists = statusOf(reply) === 200 ? listsIn(reply.data) : undefined;
  if (!lists) return listsIn(await keyValue.get(MASTER));
  // On a full phone, the lists can be used all the same.
  await keyValue.set(MASTER, JSON.stringify(lists)).catch((error) => console.log(`${MASTER}: ${error}`));
  return lists;
}

/** Like `masterLists`, but returns saved lists at once. The screens that use them load new ones when they open. */
export const masterListsNow = async () => listsIn(await keyValue.get(MASTER)) ?? masterLists();

function listsIn(data: unknown): MasterLists | undefined {
  const { shifts, reasons } = recordIn(data) ?? {};
  const lists = { shifts: listIn<Shift>(shifts) ?? [], reasons: listIn<Reason>(reasons) ?? [] };
  return lists.shifts.length || lists.reasons.length ? lists : undefined;
}
