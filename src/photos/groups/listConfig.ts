import { listIn, recordIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import { type ConfigTexts, configTexts } from '../report/configTexts';
import type { GroupSource, PhotoGroup } from '../report/groups';
import { askFor, countOf, isShort, photosWith } from '../report/minimums';

/** What the server asks of a report's photos at one store. */
export interface ListRules {
  /** 1: a number of photos for the whole report; 2: as each row says. */
  isConstraint?: number;
  numConstrain?: number | null;
  /** For rows without groups of their own. */
  ImageByList?: GroupSource;
}

export interface ListRow {
  id: number | string;
  name: string;
  descriptionName?: string | null;
  code: string;
  /** 1: `numberValue` photos; 2: the minimum of each group; 3: the same once there is a photo. */
  isRequired?: number;
  numberValue?: number | null;
  groups: PhotoGroup[];
}

export interface ListConfig {
  rules: ListRules;
  rows: ListRow[];
}

/** The configuration of a report at a store; nothing when the server cannot be reached. */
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

/** What keeps the photos from being sent; nothing when all is there. */
export function faultOf({ rules, rows }: ListConfig, photos: Pick<PhotoInfo, 'photoType' | 'dataUpload'>[]) {
  if (photos.every(({ dataUpload }) => dataUpload === 1)) return 'Bạn phải chụp hình trước khi gửi báo cáo';
  if (rules.isConstraint === 1) {
    const short = { taken: photos.length, needed: Number(rules.numConstrain) || 1 };
    return isShort(short) ? askFor(short) + countOf(short) : undefined;
  }
  if (rules.isConstraint !== 2) return;
  for (const row of rows) {
    const fault = faultOfRow(row, photos);
    if (fault) return fault;
  }
}

function faultOfRow({ name, code, isRequired, numberValue, groups }: ListRow, photos: Pick<PhotoInfo, 'photoType'>[]) {
  const own = photosWith(photos, code);
  if (isRequired === 1) {
    const short = { taken: own.length, needed: Number(numberValue ?? 0) };
    return isShort(short) ? askFor(short, name) + countOf(short) : undefined;
  }
  if (isRequired !== 2 && !(isRequired === 3 && own.length)) return;
  const short = groups
    .map((group) => ({
      group,
      taken: photos.filter(({ photoType }) => photoType === `${group.code}_${code}`).length,
      needed: Number(group.numberIMG ?? 0),
    }))
    .find(isShort);
  return short && `${name} : ${askFor(short)}`;
}
