import type { ChoiceItem } from '@/components/choice/chosen';
import { dataOf } from '@/core/request/dataOf';
import { GetDataAllRegion } from '@/storage/stores/storeRequests';
import { districtsOf, type Place, type Region, type RegionTree, townsOf, treeIn } from '@/stores/regions/regions';

let tree: RegionTree | undefined;

/** What can be chosen of the server's regions; the user has read why when they did not come. */
async function choices(rowsOf: (tree: RegionTree) => readonly Region[]): Promise<ChoiceItem[]> {
  tree ??= treeIn(await dataOf(GetDataAllRegion));
  return tree ? rowsOf(tree).map(({ itemName }) => ({ code: itemName, itemName })) : [];
}

/** The rows below one of a name, by its codes: only some servers name the places above a row. */
function below(rowsOf: (tree: RegionTree, place: Place) => Region[], tree: RegionTree, above: Region[], name: unknown) {
  const place = above.find(({ itemName }) => itemName === name);
  return place ? rowsOf(tree, place) : [];
}

const districtsIn = (tree: RegionTree, province: unknown) => below(districtsOf, tree, tree.table1, province);

export const provinces = () => choices(({ table1 }) => table1);
export const districts = (province: unknown) => choices((tree) => districtsIn(tree, province));
export const wards = (province: unknown, district: unknown) =>
  choices((tree) => below(townsOf, tree, districtsIn(tree, province), district));
