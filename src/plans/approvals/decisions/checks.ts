import { agrees, type Checks, type Stop } from '@/core/checks/checks';
import { type Flag, isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { kindsOf, mayWrite, REJECT_VALUE } from './kinds';
import { isDayEntry, type Request } from './rows';
import { noteOf, type Way } from './ways';

/** Whether the note is too short. It may be empty unless the request is refused. */
function isShort(note: string | null | undefined, decision: Flag | undefined) {
  const { length } = String(note ?? '').trim();
  return length ? length < shortestNote : isOn(decision, REJECT_VALUE);
}

/** The name of a store's note field. It contains the index, because a card may have several stores. */
export const shopField = (index: number) => `shop ${index}`;

/** The notes that are missing or too short, in the order of the card, without those that the manager cannot change. */
export function faultsOf(row: Request, { decides, reasonTo, asksNoteOfAdded }: Way): Stop[] {
  const fault = (asked: string, shopName: string | null, field: string) => ({
    text: phrase`${asked} cửa hàng ${shopName} - ${row.employeeName} (Tối thiểu 5 kí tự)`,
    title: 'Chú ý',
    at: { row, field },
  });
  const ofKinds = kindsOf(row)
    .filter(({ name, lock }) => decides.includes(name) && mayWrite(row[lock]))
    .filter(({ note, decision }) => isShort(row[note], row[decision]))
    .map(({ asks: [begin, what], note, decision }) =>
      fault(`${begin} ${reasonTo(isOn(row[decision], REJECT_VALUE))} ${what}`, row.shopName, note),
    );
  const ofShops = row.shops.flatMap((shop, index) => {
    if (isDayEntry(shop) || !mayWrite(shop.isLockConfirm) || noteOf(shop).trim().length >= shortestNote) return [];
    const isRefused = isOn(shop.TypeList) && isOn(shop.confirm, REJECT_VALUE);
    const isAdded = asksNoteOfAdded && isOn(shop.confirm, 0) && shop.lastStatus === 'ADD';
    if (!isRefused && !isAdded) return [];
    const asked = isRefused ? 'Vui lòng nhập lí do không đồng ý' : 'Vui lòng nhập lí do thêm cửa hàng';
    return fault(asked, shop.shopName, shopField(index));
  });
  return [...ofKinds, ...ofShops];
}

/** The requests on the screen, and all changed ones, whether they are on the screen or not. */
interface Facts {
  shown: readonly Request[];
  changed: readonly Request[];
}

export const checksOf = (way: Way): Checks<Facts> => [
  ({ shown, changed }) =>
    !shown.length && !changed.length && { text: 'Không có yêu cầu thay đổi lịch làm việc', title: 'Thông báo' },
  agrees('Xác nhận', 'Bạn có muốn phê duyệt/từ chối lịch làm việc như bên dưới không?', 'Có', 'Không'),
  ({ changed }) => !changed.some(way.isDecided) && { text: way.undecided, title: 'Chú ý' },
  // If there are several faults, the user is told only the last.
  ({ changed }) => changed.flatMap((row) => faultsOf(row, way)).at(-1),
];
