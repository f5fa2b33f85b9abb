import { type Flag, listIn, someIn } from '@/core/format/read';
import type { ProductNote } from '../../kit/productForm/ProductNotes';
import type { ListInput } from '../../kit/rules/entries';
import type { DisplaySettings } from '../frame/settings';

/** Everything of this report is decided by the server. */
export interface RuleSettings extends DisplaySettings {
  /** The numbers and notes of a product. */
  listInput?: unknown;
  listNote?: unknown;
  /** On: photos are only counted for categories with a displayed product. */
  isCheckByDisplay?: Flag;
  /** How many photos a category with a new display needs. */
  numPhotoByProduct?: Flag;
  /** 1: each category needs its number of shelves, with photos of them; 2: it may have one. */
  isNeedShelve?: Flag;
  /** On: what is displayed needs its required notes. */
  isCheckNote?: Flag;
  /** On: an empty number is explained by its note. */
  isConstraintEmpty?: Flag;
  placeholderNote?: string;
}

const usual: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quanity' },
  { id: 2, name: 'Tồn kho', displayType: 'quantityStock' },
  { id: 3, name: 'Đề xuất', displayType: 'quantitySuggest' },
  { id: 4, name: 'Thực bán', displayType: 'price' },
];

export const inputsOf = ({ listInput }: RuleSettings) => someIn<ListInput>(listInput) ?? usual;
/** Numbers that the settings do not name have no rules. */
export const ruledInputsOf = ({ listInput }: RuleSettings) => listIn<ListInput>(listInput) ?? [];
export const notesOf = ({ listNote }: RuleSettings) => listIn<ProductNote>(listNote) ?? [];

/** From how many on a display is new. */
export const leastNew = (settings: RuleSettings) => Number(settings.numCheckProduct) || 3;
