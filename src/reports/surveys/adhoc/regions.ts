import type { ChoiceItem } from '@/components/choice/chosen';
import { dataOf } from '@/core/request/dataOf';
import { GetDataAllRegion } from '@/storage/stores/storeRequests';
import { districtsOf, type Place, type Region, type RegionTree, townsOf, treeIn } from '@/stores/regions/regions';

let tree: RegionTree | undefined;

/**
 * The choices among the server's regions. If the regions can't be loaded, the user is told and there are no choices.
 */
async function choices(rowsOf: (tree: RegionTree) => readonly Region[]): Promise<ChoiceItem[]> {
  tree ??= treeIn(await dataOf(GetDataAllRegion));
  return tree ? rowsOf(tree).map(({ itemName }) => ({ code: itemName, itemName })) : [];
}

/**
 * The rows below the place with this name. They are found by its codes, because not every server sends the names of the
 * places above a row.
 */
function below(rowsOf: (tree: RegionTree, place: Place) => Region[], tree: RegionTree, above: Region[], name: unknown) {
  const place = above.find(({ itemName }) => itemName === name);
  return place ? rowsOf(tree, place) : [];
}

const districtsIn = (tree: RegionTree, province: unknown) => below(districtsOf, tree, tree.table1, province);

export const provinces = () => choices(({ table1 }) => table1);
export const districts = (province: unknown) => choices((tree) => districtsIn(tree, province));
export const wards = (province: unknown, district: unknown) =>
  choices((tree) => below(townsOf, tree, districtsIn(tree, province), district));
