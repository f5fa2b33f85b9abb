import { agrees, type Checks, type Stop } from '@/core/checks/checks';
import { type Flag, isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { kindsOf, mayWrite, REJECT_VALUE } from './kinds';
import { isDayEntry, type Request } from './rows';
import { noteOf, type Way } from './ways';

/** A refusal needs its reason; a note that is begun says something, too. */
function isShort(note: string | null | undefined, decision: Flag | undefined) {
  const { length } = String(note ?? '').trim();
  return length ? length < shortestNote : isOn(decision, REJECT_VALUE);
}

/** The column of a store's note: a card may have several. */
export const shopField = (index: number) => `shop ${index}`;

/** Notes that are missing or too short, in the order of the card. What is locked can't be mended, and stops nothing. */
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

/** What stands on the screen, and what of all requests was changed. */
interface Facts {
  shown: readonly Request[];
  changed: readonly Request[];
}

export const checksOf = (way: Way): Checks<Facts> => [
  ({ shown, changed }) =>
    !shown.length && !changed.length && { text: 'Không có yêu cầu thay đổi lịch làm việc', title: 'Thông báo' },
  agrees('Xác nhận', 'Bạn có muốn phê duyệt/từ chối lịch làm việc như bên dưới không?', 'Có', 'Không'),
  ({ changed }) => !changed.some(way.isDecided) && { text: way.undecided, title: 'Chú ý' },
  // Of several the user hears of the last.
  ({ changed }) => changed.flatMap((row) => faultsOf(row, way)).at(-1),
];
