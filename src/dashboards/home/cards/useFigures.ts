import { someIn } from '@/core/format/read';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';

/** Converts the rows of a reply to the data of a card. Undefined leaves the card as it is. */
type Take<Row, Data> = (rows: Row[] | undefined) => Data | undefined;

/** Which replies change a card: any reply, only one with a list, or only one with a row. */
export const anyReply = <Row>(rows: Row[] | undefined): Row[] => rows ?? [];
export const anyList = <Row>(rows: Row[] | undefined) => rows;
export const anyRow = <Row>(rows: Row[] | undefined) => someIn<Row>(rows);

/** Loads the figures for a code of `TYPE_DASHBOARD`. After a failure, the old figures stay and the user is not told. */
export const useFigures = <Row, Data>(typeDashboard: string, take: Take<Row, Data>) =>
  useLoaded(
    () =>
      dataOf<Data | undefined>((onData) => DashboardAPI.DataSummary<Row>(typeDashboard, (rows) => onData(take(rows)))),
    typeDashboard,
  );

export type Figures = Pick<ReturnType<typeof useFigures>, 'isLoading' | 'reload'>;
