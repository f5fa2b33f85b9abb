// The record has one district with its ward, whichever of its fields ask for a place.
import { ask, get } from '@/core/request/ask';
import { type Part, withCodes } from '@/stores/facts/place';
import { type RegionTree, treeIn } from '@/stores/regions/regions';

export interface Place {
  names: Record<Part, string>;
  /** The provinces of the other fields that have one. */
  others: readonly string[];
}

/** A long list. */
const regions = { ...get('shops/regionall'), patience: 120_000 };
let asked: Promise<RegionTree> | undefined;

/** The server's regions, which several fields need: they are fetched once, and anew after a failure, which it throws. */
export function regionTree() {
  asked ??= ask(regions, {}, ({ data }) => treeIn(data)).catch((error) => {
    asked = undefined;
    throw error;
  });
  return asked;
}

const liesIn = (tree: RegionTree, province: string, district: string) =>
  !!withCodes(tree, { province, district }).districtCode;

/** The names that are the field's own: of several places each has only a district that lies in its province. */
export function ownNames(tree: RegionTree | undefined, { names, others }: Place): Place['names'] {
  const isOwn = !others.length || (tree && liesIn(tree, names.province, names.district));
  return isOwn ? names : { ...names, district: '', town: '' };
}

/** Whether the district goes when the field gets another province. */
export const losesDistrict = (tree: RegionTree, place: Place) => {
  const { district } = ownNames(tree, place);
  return !place.others.length || (!!district && !place.others.some((other) => liesIn(tree, other, district)));
};
