import type { Checks } from '@/core/checks/checks';
import { isValid } from '@/core/format/numbers';
import { Capitalize } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import { device } from '@/platform/device';
import type { POPOrder, POPOrderStep } from '@/storage/materials/materials';
import type { Palette } from '@/Themes/palettes';
import type { Line, LineField } from './line';
import type { OrdersOfStatus } from './OrderTabs';
import type { Stage } from './Timeline';

// The orders of the older material manager have their status in words.

export type State = 'coming' | 'waiting' | 'done' | 'unknown';
const words: [words: string, state: State][] = [
  ['đang vận chuyển', 'coming'],
  ['chờ xác nhận', 'waiting'],
  ['thành công', 'done'],
];
export const stateOf = ({ orderStatus }: Pick<POPOrder, 'orderStatus'>): State =>
  words.find(([text]) => orderStatus?.includes(text))?.[1] ?? 'unknown';

export const numberOf = ({ orderNo }: Pick<POPOrder, 'orderNo'>) => String(orderNo ?? '').replace('Mã đơn hàng: ', '');

const statusOf = ({ orderStatus }: POPOrder) =>
  (orderStatus ?? '').replace('Trạng thái: ', '').replace('Đơn hàng ', '');

/**
 * A tab for each status. It also shows the orders whose longer status contains its own. On Android the tabs are in
 * reverse order.
 */
export function tabsOf(orders: readonly POPOrder[]): OrdersOfStatus[] {
  const names = [...new Set(orders.map(statusOf))].sort((one, other) => one.localeCompare(other));
  if (device.os === 'android') names.reverse();
  return names.map((name) => ({
    key: name,
    title: Capitalize(name),
    orders: orders.filter(({ orderStatus }) => (orderStatus ?? '').includes(name)),
  }));
}

export function colorOf(order: POPOrder, { yellow, success, danger }: Palette): string {
  if (order.status === 'REJECT') return danger;
  return order.status === 'PASS' && stateOf(order) !== 'coming' ? success : yellow;
}

export function fieldsOf(state: State): LineField[] {
  const isOpen = state !== 'done';
  const received: LineField[] = [
    { label: 'Số lượng hư hỏng: ', name: 'QuantityDamaged', isOpen },
    { label: 'Số lượng nhận được: ', name: 'QuantityPickup', isOpen },
  ];
  return [
    { label: 'Số lượng đề xuất: ', name: 'UserInput', isOpen: state === 'waiting' },
    { label: 'Tồn kho tổng: ', name: 'TotalPOP' },
    { label: 'Tồn kho cá nhân: ', name: 'Quantity' },
    ...(state === 'waiting' ? [] : received),
  ];
}

interface Facts {
  orderNo: string;
  lines: readonly Line[];
  photos: readonly PhotoInfo[];
}

export const hasLines: Checks<Pick<Facts, 'lines'>> = [
  ({ lines }) => !lines.length && { text: 'Không có danh sách POP để xác nhận.' },
];

const isCounted =
  (field: keyof Line, text: string) =>
  ({ lines }: Facts) => {
    const row = lines.find((line) => !isValid(line[field]));
    return row && { text, at: { row, field } };
  };

export const receiptChecks: Checks<Facts> = [
  ...hasLines,
  isCounted('QuantityPickup', 'Nhập số lượng nhận.'),
  isCounted('QuantityDamaged', 'Nhập số lượng hư hỏng.'),
  ({ photos, orderNo }) =>
    !photos.length && {
      text: 'Bạn đã nhập số lượng hư hỏng vui lòng chụp hình.',
      route: ['damageNote', { orderNo }],
    },
];

const looks: Record<number, string | undefined> = { 1: 'cart-plus', 2: 'home', 3: 'car', 4: 'check-square' };

export const stageOf = (step: POPOrderStep, { accent }: Palette): Stage => ({
  icon: looks[step.Step] ?? 'shopping-cart',
  color: accent,
  title: step.TitleOrder,
  lines: [
    step.DetailOrder,
    step.CreatedDate,
    `Kho ghi chú: ${step.StatusNote ?? ''}`,
    `Nhân viên ghi chú: ${step.EmployeeNote ?? ''}`,
  ],
});
