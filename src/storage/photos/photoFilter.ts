import type { SqlValue } from '@/platform/sqlite';

/** Selects photos that match every given member. A column given as undefined matches none. Texts have no wildcards. */
export interface PhotoFilter {
  id?: SqlValue;
  shopId?: SqlValue;
  reportId?: SqlValue;
  /** YYYYMMDD. */
  photoDate?: SqlValue;
  /** The report row that the photos belong to. */
  guid?: SqlValue;
  photoPath?: SqlValue;
  fileName?: SqlValue;
  photoType?: SqlValue;
  photoDesc?: SqlValue;
  typeBegins?: SqlValue;
  typeContains?: SqlValue;
  /** What the server does not have yet. */
  unsent?: 'record' | 'file' | 'both';
  /** True: verification photos of a sale. False: all others. */
  verification?: boolean;
}

const tests = {
  id: 'id = ?',
  shopId: 'shopId = ?',
  reportId: 'reportId = ?',
  photoDate: 'photoDate = ?',
  // An empty guid belongs to entries that have none yet, which must not share their photos.
  guid: "guid = NULLIF(?, '')",
  photoPath: 'photoPath = ?',
  fileName: 'INSTR(photoPath, ?) > 0',
  photoType: 'photoType = ?',
  photoDesc: 'photoDesc = ?',
  typeBegins: 'INSTR(photoType, ?) = 1',
  typeContains: 'INSTR(photoType, ?) > 0',
};

const [record, file] = ['dataUpload IS NOT 1', 'fileUpload IS NOT 1'];
const flags = { record, file, both: `${record} AND ${file}` };

/** The condition of a statement on `photos`, and its values. */
export function photosWhere({ unsent, verification, ...values }: PhotoFilter): [condition: string, values: SqlValue[]] {
  const conditions = Object.keys(values).map((name) => tests[name as keyof typeof tests]);
  if (unsent) conditions.push(flags[unsent]);
  if (verification !== undefined) conditions.push(`photoDesc IS${verification ? '' : ' NOT'} 'VERIFY'`);
  return [conditions.join(' AND '), Object.values(values).map((value) => value ?? null)];
}
