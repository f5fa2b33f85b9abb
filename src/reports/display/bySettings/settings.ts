import { type Flag, listIn, someIn } from '@/core/format/read';
import type { ProductNote } from '../../kit/productForm/ProductNotes';
import type { ListInput } from '../../kit/rules/entries';
import type { DisplaySettings } from '../frame/settings';

/** Everything of this report is decided by the server. */
export interface RuleSettings extends DisplaySettings {
  /** The numbers and notes of a product. */
  listInput?: unknown;
  listNote?: unknown;
  /** On: only categories with a displayed product need photos. */
  isCheckByDisplay?: Flag;
  /** How many photos a category with a new display needs. */
  numPhotoByProduct?: Flag;
  /** 1: each category needs its number of shelves, with photos of them; 2: the number is optional. */
  isNeedShelve?: Flag;
  /** On: a displayed product needs its required notes. */
  isCheckNote?: Flag;
  /** On: a number that is empty or 0 needs its note as an explanation. */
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

/** The least quantity that counts as a new display. */
export const leastNew = (settings: RuleSettings) => Number(settings.numCheckProduct) || 3;
