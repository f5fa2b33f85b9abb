import { useFault } from '@/components/form/fault';
import { confirm } from '@/core/overlay/dialogs';
import { useBusy } from '@/core/view/useBusy';
import { useDraft } from '@/storage/drafts/useDraft';
import { unsentIn } from '../bill/entry';
import { countBills, type TripBillRow } from '../bills';
import { type MonthBills, openBills, type TripDocument } from '../documents';
import { cancel, carryOver, type Settling, settle, submit } from '../settling';

interface Plan {
  bills: MonthBills;
  reload: () => unknown;
  onDocument: (load: () => Promise<TripDocument>) => Promise<void>;
}

export type MonthActions = ReturnType<typeof useMonthBills>;

/** The actions for the trips of a month, which run one at a time, and the notes for them. */
export function useMonthBills({ bills: { month, dataDetail }, reload, onDocument }: Plan) {
  const [busy, run] = useBusy();
  const [fault, showPlace] = useFault();
  const known = Object.fromEntries(dataDetail.map(({ detailId, note }) => [String(detailId), note ?? '']));
  const notes = useDraft<Record<string, string>>(`TRIP NOTES ${month.year}-${month.month}`, { known });
  const noteOf = ({ detailId }: TripBillRow) => notes.value?.[String(detailId)] ?? '';

  const send = async (row: TripBillRow, settling: Settling) => {
    const answer = await settle(settling, (place) => showPlace({ ...place, row }));
    // If no answer came, the list shows what the server did.
    if (answer?.isAccepted || answer?.isLost) await reload();
  };
  return {
    busy,
    fault,
    noteOf,
    write(row: TripBillRow, note: string) {
      fault?.end();
      void notes.write({ [String(row.detailId)]: note });
    },
    cancel: (row: TripBillRow) => run(() => send(row, cancel(row, noteOf(row)))),
    carryOver: (row: TripBillRow) => run(() => send(row, carryOver(row, noteOf(row), month))),
    submit: (row: TripBillRow) =>
      run(async () => {
        const { detail } = await openBills(row, month);
        const unsent = (await unsentIn(detail)).map(({ nameVN }) => nameVN).join(', ');
        const question = `Chứng từ có thay đổi chưa gửi: ${unsent}. Bạn có muốn tiếp tục?`;
        if (unsent && !(await confirm('Chú ý', question, 'Tiếp tục', 'Huỷ'))) return;
        await send(row, submit(row, noteOf(row), countBills(detail) > 0));
      }),
    open: (row: TripBillRow, tab: number) => run(() => onDocument(() => openBills(row, month, tab))),
  };
}
