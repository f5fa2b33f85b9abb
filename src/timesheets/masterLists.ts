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

/** The choices for days as the server has them; without an answer those that it told last. */
export async function masterLists(): Promise<MasterLists | undefined> {
  const reply = await TimeSheetAPI.GetMasterListData();
  const lists = statusOf(reply) === 200 ? listsIn(reply.data) : undefined;
  if (!lists) return listsIn(await keyValue.get(MASTER));
  await keyValue.set(MASTER, JSON.stringify(lists));
  return lists;
}

/** The same at once where the phone has them; who opens a screen that needs them loads them anew. */
export const masterListsNow = async () => listsIn(await keyValue.get(MASTER)) ?? masterLists();

function listsIn(data: unknown): MasterLists | undefined {
  const { shifts, reasons } = recordIn(data) ?? {};
  const lists = { shifts: listIn<Shift>(shifts) ?? [], reasons: listIn<Reason>(reasons) ?? [] };
  return lists.shifts.length || lists.reasons.length ? lists : undefined;
}
