import type { Level } from '@/components/list/headed';
import { type Flag, isOn, recordIn } from '@/core/format/read';
import type { MenuItem } from '@/core/state/types';
import { dravoApp, ofEdition } from '@/editions/config';
import type { PhotoSettings } from '@/photos/report/groups';
import type { ItemOfVisit } from '@/storage/tracking/items';

type Field = keyof ItemOfVisit & string;

/** What the server says of a report on trackings. */
export interface TrackingSettings extends PhotoSettings {
  /** The ids of its trackings. */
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

/** Stands for the category where items have none. */
export const ofOthers = 'Đối thủ';

const names: Partial<Record<Field, Field>> = {
  categoryId: 'category',
  subCatId: 'subCategory',
  competitorId: 'competitorName',
  trackingId: 'trackingName',
};
const headingOf = (by: Field): Level<ItemOfVisit> => ({ by, title: (row) => String(row[names[by] ?? by] ?? '') });

/** The headings among the items of a tab. */
export const usualLevels = ofEdition<Field[]>({ [dravoApp]: ['competitorId', 'subCatId'] }, [
  'subCatId',
  'competitorId',
]).map(headingOf);

/** How the settings group the items. */
export function groupingOf({ isViewByConfig, viewByList }: TrackingSettings) {
  const { key1 = 'categoryId', key2 = 'subCatId', code = 'categoryId', name = 'category' } = viewByList ?? {};
  if (!isOn(isViewByConfig)) return { code, name, levels: usualLevels };
  // The tab has that name already.
  return { code, name, levels: [key1, key2].filter((key) => key !== code).map(headingOf) };
}
