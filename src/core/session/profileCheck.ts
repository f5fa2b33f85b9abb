import { listIn, recordIn } from '../format/read';
import { type ApiReply, statusOf } from '../request/reply';
import { type Endpoint, request } from '../request/request';

interface RequiredItem {
  /** The name of the member in the employee's data. */
  ref_Code: string;
  itemName: string | null;
}

const valid: Endpoint<ApiReply | null> = { address: 'employee/info/valid', failure: null };
const demand = 'Vui lòng cập nhật đầy đủ các thông tin bắt buộc sau trong mục "Thông tin nhân viên":';

const isEmpty = (value: unknown) =>
  value === null || value === undefined || (value as { length?: number }).length === 0;

/**
 * Tells which required items of the profile are missing: 500 when the employee must fill them in now, 200 when that
 * may wait or nothing is missing. Calls back only when the server requires something.
 */
export async function validData_EmployeeInfo(done: (code: 200 | 500, text: string | null) => unknown): Promise<void> {
  const reply = await request(valid);
  const profile = statusOf(reply) === 200 ? recordIn(reply?.data) : undefined;
  const required = listIn<RequiredItem>(profile?.table1) ?? [];
  if (!required.length) return;
  const [employee = {}] = listIn(profile?.table) ?? [];
  const missing = required.filter(({ ref_Code }) => isEmpty(employee[ref_Code]));
  if (!missing.length) return void done(200, null);
  const lines = missing.map(({ itemName }) => (itemName ? `- ${itemName}\n` : ''));
  await done(Number(employee.requiredData) === 1 ? 500 : 200, `${demand}\n${lines.join('')}`);
}
