import { listIn } from '@/core/format/read';
import type { PosmKind } from '@/storage/materials/products';

/** A kind of label on a product. */
export interface Label extends PosmKind {
  posmValue?: number | null;
  posmTarget?: number | null;
}

export const labelsIn = (posmList: string | null): Label[] => listIn<Label>(posmList) ?? [];

/** The list with a new count for one kind of label. A count of null becomes 0. */
export const withCount = (labels: readonly Label[], posmId: number | null, count: number | null): Label[] =>
  labels.map((label) => (label.posmId === posmId ? { ...label, posmValue: count ?? 0 } : label));
