import { listIn } from '@/core/format/read';
import { type Answer, deliver } from '@/core/request/ask';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { query } from '../database';

/** The start or the end of the working day. */
export interface WorkDayMark {
  /** "1" start, "Z" end. */
  shopCode: '1' | 'Z';
  /** "latitude,longitude". */
  latlong?: string;
  address?: string;
  /** Why the day ends without attendance. */
  note?: string | null;
  /** Why the day ends early. */
  noteEarly?: string;
}

const startStop: Endpoint<ApiReply> = {
  method: 'POST',
  address: 'attendants/starttopwork',
  twice: true,
  patience: 60_000,
  failure: { statusId: 500, messager: 'Lỗi Api' },
};

/** Starts or ends the working day. The time is saved in the database once the server has accepted it. */
export async function StartStopWork(mark: WorkDayMark): Promise<Answer> {
  const answer = await deliver(startStop, { body: mark });
  if (answer.isAccepted) {
    await query('UPDATE storeList SET timeIn = ?, address = ? WHERE shopCode = ?', [
      answer.text || null,
      mark.address ?? null,
      mark.shopCode,
    ]);
  }
  return answer;
}

/** What the server says about the times of a check-in or check-out. */
export interface ValidTimeInfo {
  /** 0: the clock rule applies to the check-in. */
  isCheckTimeIn: number;
  /** 0: the clock rule applies to the check-out. */
  isCheckTimeOut: number;
  /** When the employee checked out today. */
  timeCheckOut: string;
}

const validTime: Endpoint<ApiReply> = {
  address: 'attendants/validTime',
  patience: 15_000,
  failure: (error) => ({ statusId: 0, messager: error.message }),
};

export const ATTENDANT_API = {
  /** Waits for the callback, so that what it sets can be read afterwards. */
  async validTimeAttendant(
    typeAttendant: 'IN' | 'OUT',
    callback: (info: Partial<ValidTimeInfo>, error?: string) => unknown,
  ) {
    const reply = await request(validTime, { headers: { typeAttendant } });
    if (statusOf(reply) === 200) await callback(listIn<ValidTimeInfo>(reply.data)?.[0] ?? {});
    else await callback({}, `Lỗi: ${textOf(reply)}`);
  },
};

const overtime: Endpoint<ApiReply> = { address: 'attendants/otsummary', failure: { statusId: 0 } };

/** Loads the overtime of the month. The callback is only called if the server accepts the request. */
export async function GetOTSummary<Summary>(shopId: number, callback: (rows: Summary[]) => void) {
  const reply = await request(overtime, { headers: { shopId } });
  if (statusOf(reply) === 200) callback(listIn<Summary>(reply.data) ?? []);
}
