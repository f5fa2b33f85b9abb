import { someIn } from '@/core/format/read';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';

/** Makes of a reply what a card shows; nothing when the reply leaves the card as it is. */
type Take<Row, Data> = (rows: Row[] | undefined) => Data | undefined;

/** What counts as a reply: for some cards any, for others one with a list, or one with a row. */
export const anyReply = <Row>(rows: Row[] | undefined): Row[] => rows ?? [];
export const anyList = <Row>(rows: Row[] | undefined) => rows;
export const anyRow = <Row>(rows: Row[] | undefined) => someIn<Row>(rows);

/** What the server has for a code of `TYPE_DASHBOARD`. A failure leaves what is there, without a word. */
export const useFigures = <Row, Data>(typeDashboard: string, take: Take<Row, Data>) =>
  useLoaded(() =>
    dataOf<Data | undefined>((onData) => DashboardAPI.DataSummary<Row>(typeDashboard, (rows) => onData(take(rows)))),
  );

export type Figures = Pick<ReturnType<typeof useFigures>, 'isLoading' | 'reload'>;
