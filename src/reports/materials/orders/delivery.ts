import type { Checks, Place } from '@/core/checks/checks';
import { isValid } from '@/core/format/numbers';
import { phrase } from '@/core/format/text';
import type { ChangeType, POPOrderStep } from '@/storage/materials/materials';
import type { Palette } from '@/Themes/palettes';
import type { Line, LineField } from './line';
import type { Stage } from './Timeline';

interface Action {
  title: string;
  change: ChangeType;
  kind?: 'danger';
}
const save: Action = { title: 'Cập nhật đơn hàng', change: 'UPDATEORDER' };

/** What can be done with an order, by its status. With any other status it can only be viewed. */
export const actionsOf: Record<string, Action[] | undefined> = {
  SEND: [save, { title: 'Huỷ đơn hàng', change: 'REJECT', kind: 'danger' }],
  DELIVERY: [save, { title: 'Đã nhận hàng', change: 'CONFIRM' }],
};

const isOrdered = (status: string) => status === 'SEND';
export const isDelivered = (status: string) => status === 'DELIVERY';

export function fieldsOf(status: string): LineField[] {
  const isOpen = isDelivered(status);
  const received: LineField[] = [
    { label: 'Số lượng hư hỏng : ', name: 'QuantityDamaged', isOpen },
    { label: 'Số lượng nhận được : ', name: 'QuantityPickup', isOpen },
  ];
  return [
    { label: 'Số lượng đề xuất : ', name: 'UserInput', isOpen: isOrdered(status) },
    { label: 'Số lượng kho điều chỉnh : ', name: 'QuantityEdit' },
    ...(isOpen || status === 'PASS' ? received : []),
  ];
}

const tooMany = ({ QuantityDamaged, QuantityPickup }: Line) => Number(QuantityDamaged) > Number(QuantityPickup);

/** Why a quantity can't be entered. The damaged pieces may be entered before the received ones. */
export function entryFault(line: Line, name: keyof Line): string | undefined {
  if (name === 'UserInput' && Number(line.UserInput) > Number(line.Quantity))
    return 'Số lượng đặt hàng không được lớn hơn số lượng kho tổng!!';
  if (name === 'QuantityDamaged' && isValid(line.QuantityPickup) && tooMany(line))
    return 'Số lượng hư hỏng không được lớn hơn số lượng nhận được!!';
}

const lineRules: [breaks: (line: Line) => boolean, text: string, field: keyof Line][] = [
  [({ QuantityDamaged }) => !isValid(QuantityDamaged), 'Số lượng hư hỏng không được để trống', 'QuantityDamaged'],
  [({ QuantityPickup }) => !isValid(QuantityPickup), 'Số lượng nhận được không được để trống', 'QuantityPickup'],
  [tooMany, 'Số lượng hư hỏng không được lớn hơn số lượng nhận được', 'QuantityDamaged'],
];

/** Every line of a delivery needs valid counts. The refusal names the first line without them. */
export const deliveryChecks: Checks<readonly Line[]> = [
  (lines) => {
    for (const line of lines) {
      const broken = lineRules.find(([breaks]) => breaks(line));
      if (!broken) continue;
      const [, text, field] = broken;
      const at: Place = { row: line, field };
      return { text: phrase`${line.POPName} - ${text}`, title: 'Thông báo', by: 'toast', at };
    }
  },
];

const looks: Record<number, [icon: string, color: keyof Palette] | undefined> = {
  1: ['shopping-cart', 'bluenavylight'],
  2: ['check', 'rejection'],
  3: ['people-carry', 'redgray'],
};

export function stageOf(step: POPOrderStep, colors: Palette): Stage {
  const [icon, color] = looks[step.Step] ?? ['clipboard-check', 'success'];
  const { TitleOrder: title, DetailOrder, CreatedDate, StatusNote, EmployeeNote } = step;
  return { icon, color: colors[color], title, lines: [DetailOrder, CreatedDate, StatusNote, EmployeeNote] };
}
