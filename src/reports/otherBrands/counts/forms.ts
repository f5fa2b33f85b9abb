import { type Checks, online } from '@/core/checks/checks';
import { removeDuplicate } from '@/core/format/lists';
import { plainAlert } from '@/core/overlay/dialogs';
import type { WorkInfo } from '@/core/state/types';
import { uploadDataDisplayCompe, uploadDisplayCompetitor } from '@/storage/otherBrands/countSends';
import {
  getStatusCompetitorResult,
  insertCompetitorByCateResult,
  insertCompetitorResult,
} from '@/storage/otherBrands/counts';
import type { Level } from '@/storage/otherBrands/levels';
import {
  getListByCompetitor,
  getListByCompetitorMD,
  type OtherBrand,
  updateDisplayCompetitor,
} from '@/storage/otherBrands/rows';
import { getLstCompetitors } from '@/storage/queries/brands';
import type { ReportVisit } from '@/storage/send/sendReport';
import { eachRow, lacks, someRow } from '../../kit/rules/rows';
import { lastQuestion, sureToSend } from '../../kit/rules/usual';

type Visit = Partial<WorkInfo>;

/** A row of the list. The stored row has the same `key`, so that a refusal can lead to it. */
export type Counted = Partial<OtherBrand> & { key: string };
export const named = <Row extends Partial<OtherBrand>>(row: Row) => ({
  ...row,
  key: [row.divisionId, row.categoryId, row.subCatId].join(' '),
});

export interface Facts {
  rows: readonly (OtherBrand & Counted)[];
}

/** How a report counts the other brands: by brand, category or sub-category. */
export interface CountForm {
  level: Level;
  load: (visit: Visit) => Promise<Partial<OtherBrand>[]>;
  save: (row: Partial<OtherBrand>, visit: Visit) => Promise<unknown>;
  /** The column that names a row. */
  name: 'division' | 'categoryName' | 'subCategory';
  /** The headings over the rows. */
  levels: readonly ('divisionId' | 'categoryName')[];
  placeholder: string;
  /** A list with more rows ends with "Đã xem hết". */
  endAfter: number;
  closedBy: readonly 'otherDay'[];
  checks: Checks<Facts>;
  send: (rows: OtherBrand[], visit: ReportVisit) => Promise<unknown>;
}

const nothing = { text: 'Bạn chưa làm báo cáo.' };
const isWhole = eachRow<Facts>(lacks('quantity', () => ({ text: 'Vui lòng làm hết báo cáo, trước khi gửi.' })));

const entryOf = ({ key, ...row }: Partial<Counted>, { workId, workDate }: Visit) => ({ ...row, workId, workDate });

/** The brands with their counts in the visit. Of two brands with the same name, only the first is listed. */
async function getBrands(visit: Visit): Promise<Partial<OtherBrand>[]> {
  const stored = await getStatusCompetitorResult(visit);
  return removeDuplicate(await getLstCompetitors(), 'name').map(({ id, name }) => ({
    divisionId: id,
    division: name,
    quantity: stored.findLast(({ divisionId }) => divisionId === id)?.quantity ?? null,
  }));
}

export const byCategory: CountForm = {
  level: 'category',
  load: getListByCompetitor,
  save: (row, visit) => insertCompetitorByCateResult(entryOf(row, visit)),
  name: 'categoryName',
  levels: ['divisionId'],
  placeholder: 'Số lượng',
  endAfter: 11,
  closedBy: ['otherDay'],
  checks: [someRow(() => true, nothing), isWhole, ...lastQuestion],
  send: uploadDataDisplayCompe,
};

export const bySubCategory: CountForm = {
  ...byCategory,
  level: 'subCategory',
  load: getListByCompetitorMD,
  save: ({ displayCompetitorId = 0, quantity }, visit) =>
    updateDisplayCompetitor({ displayCompetitorId, quantity }, visit),
  name: 'subCategory',
  levels: ['divisionId', 'categoryName'],
  endAfter: 9,
  closedBy: [],
  checks: [isWhole, ...lastQuestion],
};

export const byBrand: CountForm = {
  level: 'brand',
  load: getBrands,
  save: (row, visit) => insertCompetitorResult(entryOf(row, visit)),
  name: 'division',
  levels: [],
  placeholder: 'Nhập số lượng',
  endAfter: Infinity,
  closedBy: [],
  checks: [someRow(() => true, { ...nothing, by: 'info' }), sureToSend, online('info')],
  send: async (rows, visit) => {
    if (!(await uploadDisplayCompetitor(rows, visit))) plainAlert('Gửi báo cáo không thành công.');
  },
};
