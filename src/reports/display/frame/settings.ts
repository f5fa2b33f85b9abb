import { type Flag, recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';
import type { PhotoSettings } from '@/photos/report/groups';

/** What the server says of a report on displayed products. */
export interface DisplaySettings extends PhotoSettings {
  /** On: every product needs its values; and then, on: its stock, too. */
  checkAllProduct?: Flag;
  checkStock?: Flag;
  /** On: the report may go without any entry. */
  isDisplayBlank?: Flag;
  /** Which numbers a product has: 2 and 3 ask for its place in the store, 3 and 4 for no price. */
  isConstraintPrice?: Flag;
  /** On: products have a price. */
  inputPrice?: Flag | boolean;
  /** On: what is displayed needs one. */
  isPrice?: Flag | boolean;
  /** From how many of a product on its display stands out, when the store had fewer. */
  numCheckProduct?: Flag;
  isCheckByProduct?: Flag;
  /** The least price, and the step of prices. */
  minPrice?: Flag;
  /** On: products have notes of their own. */
  isNoteBySKU?: Flag;
  /** On: the server names the products that a store has. */
  isProductByShop?: Flag;
  /** On: the report has tags. */
  isPOP?: Flag | boolean;
}

export const useDisplaySettings = (): DisplaySettings =>
  recordIn<DisplaySettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
