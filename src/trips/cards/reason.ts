import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { periodOf } from '../parts/names';
import type { CardEdition } from './editions';

export const isReasonLocked = ({ disableNote }: BusinessTripRow, { keepsReason }: CardEdition) =>
  !!keepsReason && isOn(disableNote);

/** The message if a trip can't be deleted without a reason; undefined if it can be deleted. */
export function reasonWanted(row: BusinessTripRow, edition: CardEdition): string | undefined {
  const { provinceFromVN, provinceToVN, isNotePlan, confirmNote } = row;
  if (!isOn(isNotePlan) || isReasonLocked(row, edition) || (confirmNote ?? '').length >= shortestNote) return undefined;
  return phrase`Vui lòng nhập lí do hủy chuyến ${phrase`${provinceFromVN} - ${provinceToVN}`} ${periodOf(row)}`;
}
