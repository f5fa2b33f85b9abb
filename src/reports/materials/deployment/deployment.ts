import type { Checks } from '@/core/checks/checks';
import { groupedBy } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import type { StoreMaterial } from '@/storage/materials/materials';
import { eachRow, has, lacks, someRow } from '../../kit/rules/rows';
import { lastQuestion } from '../../kit/rules/usual';
import type { Group } from '../stock/useStock';

/** Material with what the store gets of it. The server's other members are sent back, too. */
export interface Deployment extends StoreMaterial {
  /** A text if the user has entered it. Then 0 counts as an entry, unlike the server's own 0. */
  quantity?: number | string | null;
  reasonId?: number | null;
  reasonName?: string | null;
  /** The first of its group. */
  isParent: boolean;
}

const inOrder = (one: string, other: string) => (one === other ? 0 : one < other ? -1 : 1);

/** Groups the material. The groups and the material in them are sorted by name. */
export function groupsOf(materials: readonly StoreMaterial[]): Group<Deployment>[] {
  const sorted = materials.toSorted(
    (one, other) => inOrder(one.groupName, other.groupName) || inOrder(one.popName ?? '', other.popName ?? ''),
  );
  return [...groupedBy(sorted, 'groupName')].map(([name, items]) => ({
    name,
    items: items.map((item, index) => ({ ...item, isParent: index === 0 })),
  }));
}

/** Whether the material is in the list of entries. Any number counts, even one from the server. */
export const isCounted = ({ quantity }: Deployment) => has(quantity) && Number(quantity) >= 0;

const hasQuantity = ({ quantity }: Deployment) => has(quantity) && quantity !== 0;
export const isEntered = (item: Deployment) => hasQuantity(item) || has(item.reasonId);

/** Whether the user has entered something. Numbers from the server don't count, because they are loaded again. */
export const isTyped = ({ quantity, reasonId }: Deployment) => typeof quantity === 'string' || has(reasonId);

const say = (text: string) => {
  return ({ groupName, popName }: Deployment) => ({
    text: phrase`${text}  - Nhóm : ${groupName}     - POP : ${popName}`,
    title: 'Thông báo',
  });
};
const withoutReason = say('Bạn đã nhập số lượng nhưng chưa chọn lí do triển khai.');
const withoutQuantity = say('Bạn đã chọn lí do triển khai nhưng chưa nhập số lượng.');

/** `rows` holds only materials with an entry. */
export const checks: Checks<{ rows: readonly Deployment[] }> = [
  eachRow(lacks('reasonId', withoutReason)),
  eachRow((item) => !hasQuantity(item) && { ...withoutQuantity(item), at: { field: 'quantity' } }),
  someRow(() => true, { text: 'Vui lòng làm báo cáo' }),
  ...lastQuestion,
];
