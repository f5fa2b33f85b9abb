import type { Checks } from '@/core/checks/checks';
import { groupedBy } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import type { StoreMaterial } from '@/storage/materials/materials';
import { eachRow, has, lacks, someRow } from '../../kit/rules/rows';
import { lastQuestion } from '../../kit/rules/usual';
import type { Group } from '../stock/useStock';

/** Material with what the store gets of it. What else the server says of it goes back with that. */
export interface Deployment extends StoreMaterial {
  /** A text once it is entered: then 0 is an answer, which the server's own 0 is not. */
  quantity?: number | string | null;
  reasonId?: number | null;
  reasonName?: string | null;
  /** The first of its group. */
  isParent: boolean;
}

const inOrder = (one: string, other: string) => (one === other ? 0 : one < other ? -1 : 1);

/** Groups and what is in them by their names. */
export function groupsOf(materials: readonly StoreMaterial[]): Group<Deployment>[] {
  const sorted = materials.toSorted(
    (one, other) => inOrder(one.groupName, other.groupName) || inOrder(one.popName ?? '', other.popName ?? ''),
  );
  return [...groupedBy(sorted, 'groupName')].map(([name, items]) => ({
    name,
    items: items.map((item, index) => ({ ...item, isParent: index === 0 })),
  }));
}

/** Shown as entered: any number, also the server's. */
export const isCounted = ({ quantity }: Deployment) => has(quantity) && Number(quantity) >= 0;

const hasQuantity = ({ quantity }: Deployment) => has(quantity) && quantity !== 0;
export const isEntered = (item: Deployment) => hasQuantity(item) || has(item.reasonId);

/** By the user: what the server lists comes again. */
export const isTyped = ({ quantity, reasonId }: Deployment) => typeof quantity === 'string' || has(reasonId);

const say = (text: string) => {
  return ({ groupName, popName }: Deployment) => ({
    text: phrase`${text}  - Nhóm : ${groupName}     - POP : ${popName}`,
    title: 'Thông báo',
  });
};
const withoutReason = say('Bạn đã nhập số lượng nhưng chưa chọn lí do triển khai.');
const withoutQuantity = say('Bạn đã chọn lí do triển khai nhưng chưa nhập số lượng.');

/** Of what is entered. */
export const checks: Checks<{ rows: readonly Deployment[] }> = [
  eachRow(lacks('reasonId', withoutReason)),
  eachRow((item) => !hasQuantity(item) && { ...withoutQuantity(item), at: { field: 'quantity' } }),
  someRow(() => true, { text: 'Vui lòng làm báo cáo' }),
  ...lastQuestion,
];
