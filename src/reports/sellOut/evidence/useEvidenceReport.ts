import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { useFault } from '@/components/form/fault';
import { type Place, runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { AppNameBuild, bellunApp } from '@/editions/config';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { photosWritten } from '@/storage/photos/photoChanges';
import { SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { type Entries, type Entry, proofsOf, uploadOf, withoutSent } from './evidence';
import { faultOfEvidence } from './evidenceChecks';
import { type Dealer, type EvidenceSale, evidenceSales } from './evidenceSales';

/** Of the entries that are not sent. */
const draft = 'SELLOUTEVIDENCE';

const question = 'Sau khi gửi dữ liệu sẽ không chỉnh sửa được. Bạn có chắc chắn không?';

/** The sales of a month that need evidence, and what is entered for them; `onPlace` hears where something is missing. */
export function useEvidenceReport(onPlace: (place: Place, dealers: Dealer[]) => void) {
  const month = usePeriodData<MonthChoice, Dealer[]>({ load: evidenceSales, initialPeriod: monthOf(new Date()) });
  const [entries, setEntries] = useState<Entries>({});
  const [fault, showPlace] = useFault();
  const [isSending, run] = useBusy();
  useEffect(() => {
    void readDraft(draft).then((kept) => setEntries((now) => ({ ...(recordIn<Entries>(kept) as Entries), ...now })));
  }, []);

  const keep = (next: Entries) => {
    setEntries(next);
    void writeDraft(draft, next);
  };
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
    const isComplete = () => faultOfEvidence(proofs, AppNameBuild === bellunApp);
    if (!(await runChecks([isComplete], undefined, { showPlace: lead }))) return;
    if (!(await confirm('Gửi báo cáo', question))) return;
    let isAccepted = false;
    await holding(
      SelloutAPI.UploadDataEvident(proofs.map(uploadOf), (text, isSent) => {
        isAccepted = isSent;
        const tell = isSent ? ToastSuccess : ToastError;
        tell(text, 'Thông báo', 'top');
      }),
    );
    if (!isAccepted) return;
    const kept = recordIn(await readDraft(draft)) as Entries | undefined;
    keep(withoutSent(kept ?? {}, proofs));
    await month.reload();
  };
  return {
    month,
    dealers,
    entries,
    fault,
    isSending,
    edit: ({ SaleId }: EvidenceSale, changes: Entry) =>
      keep({ ...entries, [SaleId]: { ...entries[SaleId], ...changes } }),
    send: () => run(send),
  };
}
