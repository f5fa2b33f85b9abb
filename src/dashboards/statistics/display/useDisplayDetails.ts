import { isOn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { dataOrError } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { listOf } from '../../parts/listOf';
import type { ReportPhoto } from './PhotoGallery';

/** A row with the group (`t1`) to which it belongs. */
export interface GroupedDetail {
  t1?: number | string | null;
  tn1?: string | null;
  /** 1: the group of the row is chosen. */
  isChooseTag?: number | null;
}

interface DisplayDetailRecord {
  /** JSON: the rows. */
  jsonData?: string | null;
  /** JSON: the photos that prove the rows. */
  jsonPhoto?: string | null;
}

interface Details<Row> {
  rows: Row[];
  photos: ReportPhoto[];
}

function detailsIn<Row>({ jsonData, jsonPhoto }: DisplayDetailRecord): Details<Row> | undefined {
  const [rows, photos] = [listOf<Row>(jsonData), listOf<ReportPhoto>(jsonPhoto)];
  return rows && photos && { rows, photos };
}

export const chosenRows = <Row extends GroupedDetail>(rows: readonly Row[]) =>
  rows.filter(({ isChooseTag }) => isOn(isChooseTag));

/** Marks only the rows of one group as chosen. */
const withGroup = <Row extends GroupedDetail>(rows: readonly Row[], group: GroupedDetail['t1']): Row[] =>
  rows.map((row) => ({ ...row, isChooseTag: String(row.t1) === String(group) ? 1 : 0 }));

/** Loads the server's summary of the current store's display reports. */
export function useDisplayDetails<Row extends GroupedDetail>(dashboardType: 'DISPLAY' | 'DISPLAYSHARE') {
  const shopId = useAppState((state) => state.shopinfo?.shopId ?? 0);
  const { data, change, ...state } = useLoaded(async (): Promise<Details<Row> | undefined> => {
    const records = await dataOrError<DisplayDetailRecord[]>((onRows) =>
      DashboardAPI.GetDashboardDetails({ dashboardType, shopId }, onRows),
    ).catch(({ message }: Error) => void ToastError(message, 'Lỗi dữ liệu', 'top'));
    if (!records) return;
    const [record] = records;
    return record ? detailsIn(record) : (data ?? { rows: [], photos: [] });
  }, shopId);
  return {
    ...state,
    data,
    choose: ({ t1 }: Row) => change((known) => ({ ...known, rows: withGroup(known.rows, t1) })),
  };
}
