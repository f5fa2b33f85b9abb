import type { Level } from '@/components/list/headed';
import { groupedBy } from '@/core/format/lists';
import { type Flag, isOn, recordIn } from '@/core/format/read';
import type { MenuItem } from '@/core/state/types';
import { dravoApp, ofEdition } from '@/editions/config';
import type { PhotoSettings } from '@/photos/report/groups';
import type { ItemOfVisit } from '@/storage/tracking/items';

type Field = keyof ItemOfVisit & string;

/** The server's settings for a report on trackings. */
export interface TrackingSettings extends PhotoSettings {
  /** The ids of the report's trackings. */
  DisplayCompetitor?: string;
  tabList?: { key: string; title: string }[];
  /** On: each item needs a count. */
  isCheckAll?: Flag;
  /** On: items have no category. */
  isOnlyItem?: Flag;
  /** On: `viewByList` names the fields that group the items: two levels of headings, and a tab's id and name. */
  isViewByConfig?: Flag;
  viewByList?: { key1?: Field; key2?: Field; code?: Field; name?: Field };
  isUseNumPad?: Flag;
  /** On: the report has a note. */
  isUseTool?: Flag;
}

export const trackingSettings = ({ reportItem }: Partial<MenuItem>) => recordIn<TrackingSettings>(reportItem) ?? {};

/** Shown instead of a category where items have none. */
export const ofOthers = 'Đối thủ';

const names: Partial<Record<Field, Field>> = {
  categoryId: 'category',
  subCatId: 'subCategory',
  competitorId: 'competitorName',
  trackingId: 'trackingName',
};
/** A heading for each value of a field, with the name that belongs to the value. */
export const levelOf = (by: Field): Level<ItemOfVisit> => ({ by, title: (row) => String(row[names[by] ?? by] ?? '') });

/** The headings among the items of a tab. */
export const usualLevels = ofEdition<Field[]>({ [dravoApp]: ['competitorId', 'subCatId'] }, [
  'subCatId',
  'competitorId',
]).map(levelOf);

/** Whether the item is the total of a group. The user enters it like any other. */
export const isTotal = ({ refName }: Pick<ItemOfVisit, 'refName'>) => !!refName?.includes('TOTAL');

/** Groups the items into tabs by the field `code`. The field `name` gives the titles. */
export const tabsBy = (rows: readonly ItemOfVisit[], code: Field = 'categoryId', name: Field = 'category') =>
  [...groupedBy(rows, code)].map(([id, own]) => ({
    key: String(id),
    title: String(own[0]?.[name] ?? ''),
    count: own.length,
    rows: own,
  }));

/** How the settings group the items. */
export function groupingOf({ isViewByConfig, viewByList }: TrackingSettings) {
  const { key1 = 'categoryId', key2 = 'subCatId', code = 'categoryId', name = 'category' } = viewByList ?? {};
  if (!isOn(isViewByConfig)) return { code, name, levels: usualLevels };
  // The field that makes the tabs starts a group, too, but without a heading: the tab already shows its name.
  const levels = [key1, key2].map((key) => (key === code ? { by: key, title: () => '' } : levelOf(key)));
  return { code, name, levels };
}
