// The profile has one district and one ward, even if several of its fields ask for a place.
import { ask, get } from '@/core/request/ask';
import { type Part, withCodes } from '@/stores/facts/place';
import { type RegionTree, treeIn } from '@/stores/regions/regions';

export interface Place {
  names: Record<Part, string>;
  /** The provinces in the other fields that ask for a place, without empty ones. */
  others: readonly string[];
}

/** The list is long, so the server gets more time. */
const regions = { ...get('shops/regionall'), patience: 120_000 };
let asked: Promise<RegionTree> | undefined;

/** Returns the server's regions, which are loaded once. Throws an error if that fails; the next call tries again. */
export function regionTree() {
  asked ??= ask(regions, {}, ({ data }) => treeIn(data)).catch((error) => {
    asked = undefined;
    throw error;
  });
  return asked;
}

const liesIn = (tree: RegionTree, province: string, district: string) =>
  !!withCodes(tree, { province, district }).districtCode;

/**
 * Returns the names that belong to the field. If other fields have a place, too, the district and the ward belong to it
 * only if they are in its province.
 */
export function ownNames(tree: RegionTree | undefined, { names, others }: Place): Place['names'] {
  const isOwn = !others.length || (tree && liesIn(tree, names.province, names.district));
  return isOwn ? names : { ...names, district: '', town: '' };
}

/** Whether the district must be cleared when the field gets another province. */
export const losesDistrict = (tree: RegionTree, place: Place) => {
  const { district } = ownNames(tree, place);
  return !place.others.length || (!!district && !place.others.some((other) => liesIn(tree, other, district)));
};
