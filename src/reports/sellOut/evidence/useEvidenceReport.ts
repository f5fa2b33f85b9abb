import { Keyboard } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { useFault } from '@/components/form/fault';
import { type Place, runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { bellunApp, ofEdition } from '@/editions/config';
import { useDraft } from '@/storage/drafts/useDraft';
import { photosWritten } from '@/storage/photos/photoChanges';
import { SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { ownReport, useUnderwayScreen, whileUnderway } from '@/storage/send/underway';
import { afterSend, type Entries, type Entry, proofsOf, uploadOf } from './evidence';
import { faultOfEvidence } from './evidenceChecks';
import { type Dealer, type EvidenceSale, evidenceSales } from './evidenceSales';

const question = 'Sau khi gửi dữ liệu sẽ không chỉnh sửa được. Bạn có chắc chắn không?';
/** What it is called while it is on its way. */
const evidence = { shopId: 0, reportId: ownReport.evidence };
/** Where the photos alone prove a sale, nothing is asked for without them. */
const isByPhotos = ofEdition({ [bellunApp]: true }, false);

/** The sales of a month that need evidence, and what is entered for them; `onPlace` hears where something is missing. */
export function useEvidenceReport(onPlace: (place: Place, dealers: Dealer[]) => void) {
  const month = usePeriodData<MonthChoice, Dealer[]>({ load: evidenceSales, initialPeriod: monthOf(new Date()) });
  const { value: entries = {}, now, write } = useDraft<Entries>('SELLOUTEVIDENCE');
  const [fault, showPlace] = useFault();
  const [busy, start] = useBusy();
  // Who leaves the screen and comes back waits, too, and then reads what is left.
  const isSending = useUnderwayScreen(evidence) || busy;
  const run = (task: () => Promise<unknown>) => start(() => whileUnderway(evidence, task));
  const { data: dealers = [] } = month;
  const send = async () => {
    Keyboard.dismiss();
    const sales = dealers.flatMap((dealer) => dealer.sales);
    const stores = new Set(sales.map(({ ShopId }) => ShopId));
    await Promise.all([...stores].map((shopId) => photosWritten({ shopId, reportId: 0, workDate: today() })));
    let unsent: PhotoInfo[] = [];
    await SelloutAPI.checkPhotoEvident((photos) => {
      unsent = photos;
    });
    const proofs = proofsOf(sales, entries, unsent);
    const lead = (place: Place) => {
      onPlace(place, dealers);
      showPlace(place);
    };
    const isComplete = () => faultOfEvidence(proofs, isByPhotos);
    if (!(await runChecks([isComplete], undefined, { showPlace: lead }))) return;
    if (!(await confirm('Gửi báo cáo', question))) return;
    let isAccepted = false;
    await SelloutAPI.UploadDataEvident(proofs.map(uploadOf), (text, isSent) => {
      isAccepted = isSent;
      const tell = isSent ? ToastSuccess : ToastError;
      tell(text, 'Thông báo', 'top');
    });
    if (!isAccepted) return;
    await write(afterSend(now() ?? {}, proofs));
    await month.reload();
  };
  return {
    month,
    dealers,
    entries,
    fault,
    isSending,
    edit: ({ SaleId }: EvidenceSale, changes: Entry) => void write({ [SaleId]: { ...now()?.[SaleId], ...changes } }),
    send: () => run(send),
  };
}
