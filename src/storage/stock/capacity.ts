import { query } from '../database';
import { valuesOf } from '../database/rows';
import { readReport } from '../send/reportRows';
import { sendAndTell } from '../send/sendAndTell';
import { capacity, type Row } from '../tables';
import { saveValue } from '../visitRows/saveValue';

// The capacity of a store with a note. Each store and day has one row.

export type CapacityRow = Row<typeof capacity>;
type Day = Pick<CapacityRow, 'shopId' | 'workDate'>;

/** The row of a store and day, or an empty one. */
export async function GetItemCapacity({ shopId, workDate }: Day): Promise<CapacityRow> {
  const found = await query<CapacityRow>(
    'SELECT * FROM capacity WHERE shopId IS ? AND workDate IS ? LIMIT 1',
    valuesOf([shopId, workDate]),
  );
  return found[0] ?? { shopId, workDate, capacityValue: null, note: null, isUploaded: null };
}

/** Saves the capacity and the note. One that is missing in `form` stays as it is. */
export const UpdateItemCapacity = (form: Day & Partial<CapacityRow>) =>
  saveValue(
    capacity,
    { ...form, note: form.note || null, isUploaded: null },
    { key: ['shopId', 'workDate'], set: (['capacityValue', 'note'] as const).filter((name) => name in form) },
  );

/** The store and the day whose capacity is sent. */
interface CapacityForm extends Day {
  provinceCode: number;
  provinceName: string | null;
  shopName: string | null;
  type: 'DAILY' | 'MONTHLY';
}

/** Sends the row of a store and day and tells the user the outcome. Returns whether the server accepted it. */
export const uploadItemCapacity = ({ type, ...place }: CapacityForm, reportId: number | null | undefined) => {
  const { shopId, workDate } = place;
  const visit = { shopId: shopId ?? undefined, workDate: workDate ?? undefined, reportId };
  return sendAndTell(visit, async () => {
    const { rows, markSent } = await readReport(capacity, { shopId, workDate }, 'isUploaded');
    const { capacityValue = null, note = null } = rows[0] ?? {};
    return { data: { ...place, capacityValue, noteValue: note, type, isUploaded: 0 }, markSent };
  });
};
