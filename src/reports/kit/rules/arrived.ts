import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { WARNING_CONNECT_SERVER } from '@/editions/config';

interface Lost<Item, Known> {
  /** What is about to go once more, and would be taken for something new. */
  items: readonly Item[];
  /** What the server is known to have accepted before. */
  accepted?: readonly Item[];
  /** What it lists; nothing when it does not tell. */
  listed: readonly Known[] | undefined;
  isSame: (listed: Known, item: Item) => boolean;
  nameOf: (item: Item) => string | null | undefined;
}

/** After a lost answer: what still is to be sent. The user decides on what is there already. Nothing: not now. */
export async function stillToSend<Item, Known>({ items, accepted = [], listed, isSame, nameOf }: Lost<Item, Known>) {
  if (!listed) return void ToastError(WARNING_CONNECT_SERVER);
  const others = [...listed];
  const isThere = (item: Item) => {
    const place = others.findIndex((one) => isSame(one, item));
    return place >= 0 && others.splice(place, 1).length > 0;
  };
  accepted.forEach(isThere);
  const arrived = items.filter(isThere);
  const names = arrived.map(nameOf).join(', ');
  const question = `Hệ thống đã có dữ liệu giống như vậy: ${names}. Bạn có muốn gửi thêm lần nữa?`;
  if (!arrived.length || (await confirm('Chú ý', question, 'Gửi thêm', 'Không'))) return items;
  return items.filter((item) => !arrived.includes(item));
}
