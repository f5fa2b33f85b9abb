import { type Flag, isOn, listIn, recordIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import { type ConfigTexts, configTexts } from '@/photos/report/configTexts';
import type { GroupSource, PhotoGroup } from '@/photos/report/groups';
import { askFor, countOf, missingPhotos, type PhotoRule, photosWith } from '@/photos/report/minimums';

/** What the server asks of a report's photos at one store. */
export interface ListRules {
  /** 1: a number of photos for the whole report; 2: as each row says. */
  isConstraint?: Flag;
  numConstrain?: number | null;
  /** For rows without groups of their own. */
  ImageByList?: GroupSource;
}

export interface ListRow {
  id: number | string;
  name: string;
  descriptionName?: string | null;
  code: string;
  /** 1: `numberValue` photos; 2: the minimum of each group; 3: like 2, but only once the row has a photo. */
  isRequired?: Flag;
  numberValue?: number | null;
  groups: PhotoGroup[];
}

export interface ListConfig {
  rules: ListRules;
  rows: ListRow[];
}

/** The configuration of a report at a store. Undefined when the server refuses or could not be reached. */
export async function listConfig(shopId: number | null | undefined, reportId: number | null | undefined) {
  const texts = await configTexts({ shopId, reportId });
  return texts && readConfig(texts);
}

export function readConfig({ dataConfig, dataView }: ConfigTexts): ListConfig {
  const rows = listIn<Omit<ListRow, 'groups'> & { filterList?: string }>(dataView) ?? [];
  return {
    rules: recordIn<ListRules>(dataConfig) ?? {},
    rows: rows.map(({ filterList, ...row }) => ({ ...row, groups: listIn<PhotoGroup>(filterList) ?? [] })),
  };
}

type Photos = Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];

/** Returns why the photos can't be sent, or undefined when they can. */
export function faultOf({ rules, rows }: ListConfig, photos: Photos): string | undefined {
  if (photos.every(({ dataUpload }) => dataUpload === 1)) return 'Bạn phải chụp hình trước khi gửi báo cáo';
  if (isOn(rules.isConstraint)) return tooFew(photos, { least: Number(rules.numConstrain) || 1 });
  if (!isOn(rules.isConstraint, 2)) return;
  for (const row of rows) {
    const fault = faultOfRow(row, photos);
    if (fault) return fault;
  }
}

function faultOfRow({ name, code, isRequired, numberValue, groups }: ListRow, photos: Photos): string | undefined {
  const category = { key: code, name };
  if (isOn(isRequired)) return tooFew(photos, { category, least: numberValue });
  if (!isOn(isRequired, 2) && !(isOn(isRequired, 3) && photosWith(photos, code).length)) return;
  const [short] = missingPhotos(photos, { category, groups, by: 'is' });
  return short && `${name} : ${askFor(short)}`;
}

function tooFew(photos: Photos, rule: PhotoRule): string | undefined {
  const [short] = missingPhotos(photos, rule);
  return short && askFor(short) + countOf(short);
}
