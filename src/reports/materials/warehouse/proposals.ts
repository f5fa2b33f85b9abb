import { type Checks, online } from '@/core/checks/checks';
import type { POPStockRow } from '@/storage/materials/warehouse';

/** Whether the material is in the cart. If its quantity is cleared there, it stays until it is removed. */
export const isProposed = ({ UserInput }: POPStockRow) => (UserInput ?? 0) !== 0;

/** What is wrong with a quantity that is typed for a material. */
export function proposalFault(typed: string, { quantity }: POPStockRow): string | undefined {
  if (typed === '') return;
  const stock = quantity ?? 0;
  if (Number(typed) <= 0) return 'Số lượng đề xuất lớn hơn 0.';
  if (Number(typed) > stock) return `Số lượng đề xuất không được lớn hơn tồn kho tổng.${stock}`;
}

interface Proposal {
  rows: readonly POPStockRow[];
  address: string;
}

export const checks: Checks<Proposal> = [
  ({ rows }) =>
    !rows.some(({ UserInput }) => UserInput) && {
      text: 'Chưa có pop đề xuất, Vui lòng đề xuất POP trong danh sách.',
    },
  online('info'),
  ({ address }) => !address && { text: 'Vui lòng nhập địa chỉ nhận hàng.' },
];
