// These functions change the chosen list in place, because it belongs to the screen.
export interface ChoiceItem {
  itemName: string;
  code?: unknown;
  /** Colour of the chip when chosen. */
  isColor?: string | null;
}

export type ChosenEntry<Item = ChoiceItem> = Item & {
  /** The number of entries when this one was added. */
  idx: number;
  numberDay: number | '';
  eatDay: number | '';
};

export function addChosen<Item>(list: ChosenEntry<Item>[], item: Item) {
  list.push({ ...item, idx: list.length, numberDay: '', eatDay: '' });
}

/** Removes an entry, and all others with the same values. */
export function removeChosen<Item extends object>(list: ChosenEntry<Item>[], entry: ChosenEntry<Item>) {
  const fields = Object.entries(entry);
  const isSame = (other: object) =>
    Object.keys(other).length === fields.length &&
    fields.every(([name, value]) => Object.is((other as Record<string, unknown>)[name], value));
  const rest = list.filter((other) => !isSame(other));
  list.splice(0, list.length, ...rest);
}

/** Sets the days from the leading digits of the typed text. An empty text counts as 0. */
export function setDays<Item>(entry: ChosenEntry<Item>, field: 'numberDay' | 'eatDay', text: string) {
  const days = text === '' ? 0 : Number.parseInt(text, 10);
  Object.assign(entry, { [field]: Number.isNaN(days) ? '' : days });
}

/** The items whose name contains the text, or all if there are none. Items without a name are left out. */
export function matching<Item extends ChoiceItem>(items: readonly Item[], text: string): readonly Item[] {
  const named = items.filter((item) => item?.itemName);
  const found = named.filter(({ itemName }) => String(itemName).toLowerCase().includes(text.toLowerCase()));
  return found.length ? found : named;
}
