// The chosen list belongs to the screen: these functions edit that very list.
export interface ChoiceItem {
  itemName: string;
  code?: unknown;
  /** Colour of the chip when chosen. */
  isColor?: string | null;
}

export type ChosenEntry<Item = ChoiceItem> = Item & {
  /** Entries of the list when this one was added. */
  idx: number;
  numberDay: number | '';
  eatDay: number | '';
};

export function addChosen<Item>(list: ChosenEntry<Item>[], item: Item) {
  list.push({ ...item, idx: list.length, numberDay: '', eatDay: '' });
}

/** Takes an entry out, with every other that is the same in all fields. */
export function removeChosen<Item extends object>(list: ChosenEntry<Item>[], entry: ChosenEntry<Item>) {
  const fields = Object.entries(entry);
  const isSame = (other: object) =>
    Object.keys(other).length === fields.length &&
    fields.every(([name, value]) => Object.is((other as Record<string, unknown>)[name], value));
  const rest = list.filter((other) => !isSame(other));
  list.splice(0, list.length, ...rest);
}

/** The days that the user typed, read from the leading digits; an emptied field counts as 0. */
export function setDays<Item>(entry: ChosenEntry<Item>, field: 'numberDay' | 'eatDay', text: string) {
  const days = text === '' ? 0 : Number.parseInt(text, 10);
  Object.assign(entry, { [field]: Number.isNaN(days) ? '' : days });
}

/** The items whose name holds the text; all of them when none does. One that came without a name cannot be chosen. */
export function matching<Item extends ChoiceItem>(items: readonly Item[], text: string): readonly Item[] {
  const named = items.filter((item) => item?.itemName);
  const found = named.filter(({ itemName }) => String(itemName).toLowerCase().includes(text.toLowerCase()));
  return found.length ? found : named;
}
