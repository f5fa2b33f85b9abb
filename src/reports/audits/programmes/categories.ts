import { groupedBy } from '@/core/format/lists';
import type { Programme } from '@/storage/audits/programmes/programmes';
import type { AuditRow } from './rows';

/** How the items of a programme are answered. Older programmes lack this setting and are recognised by their ids. */
export function entryKindOf({ id, fieldSetting }: Pick<Programme, 'id' | 'fieldSetting'>) {
  if (fieldSetting === 'R' || (fieldSetting === null && [21, 22, 24, 26, 27, 30].includes(id))) return 'yesNo';
  if (fieldSetting === 'T' || (fieldSetting === null && [19, 28].includes(id))) return 'quantity';
}
export type EntryKind = ReturnType<typeof entryKindOf>;

export const isTogether = (row: AuditRow, other: AuditRow) =>
  row.displayRef === other.displayRef && row.displaySubCat === other.displaySubCat;

/** The items by category and sub-category, with a heading row before each sub-category. */
export const withHeads = (rows: readonly AuditRow[]): (AuditRow & { isHead?: true })[] =>
  [...groupedBy(rows, 'displayRef').values()].flatMap((category) =>
    [...groupedBy(category, 'displaySubCat').values()].flatMap((own) =>
      own.flatMap((row, index) => (index ? [row] : [{ ...row, key: `head ${row.key}`, isHead: true as const }, row])),
    ),
  );
