import { Keyboard } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { useFault } from '@/components/form/fault';
import { agrees, type Checks, type Place, runChecks } from '@/core/checks/checks';
import { removeDuplicate } from '@/core/format/lists';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { usePeriodData } from '@/core/view/usePeriodData';
import { bellunApp, ofEdition, WARNING_CONNECT_SERVER } from '@/editions/config';
import { useDraft } from '@/storage/drafts/useDraft';
import { photosWritten } from '@/storage/photos/photoChanges';
import { SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { useSending } from '@/storage/send/underway';
import { afterSend, type Entries, type Entry, proofsOf, uploadOf } from './evidence';
import { faultOfEvidence } from './evidenceChecks';
import { type Dealer, type EvidenceSale, evidenceSales } from './evidenceSales';

const question = 'Sau khi gửi dữ liệu sẽ không chỉnh sửa được. Bạn có chắc chắn không?';
/** In one edition a sale without new photos is not checked, and no sale needs a link. */
const isByPhotos = ofEdition({ [bellunApp]: true }, false);

interface Draft extends Entries {
  /** The months of the sales with entries, which are all sent at once. */
  months?: MonthChoice[];
}

const isSame = (one: MonthChoice, other: MonthChoice) => one.year === other.year && one.month === other.month;

interface Month {
  month: MonthChoice;
  dealers: Dealer[];
}

async function loadMonth(month: MonthChoice): Promise<Month> {
  const dealers = await evidenceSales(month);
  if (!dealers) throw new Error(WARNING_CONNECT_SERVER);
  return { month, dealers };
}

const salesOf = ({ dealers }: Month) => dealers.flatMap(({ sales }) => sales);

/**
 * The sales of a month that need evidence, with the user's entries. `onPlace` is called with the place where something
 * is missing.
 */
export function useEvidenceReport(onPlace: (place: Place, dealers: Dealer[]) => void) {
  const month = usePeriodData<MonthChoice, Dealer[]>({ load: evidenceSales, initialPeriod: monthOf(new Date()) });
  const { value, now, write } = useDraft<Draft>('SELLOUTEVIDENCE');
  const { months: _, ...entries } = value ?? {};
  const [fault, showPlace] = useFault();
  const [isSending, run] = useSending('evidence');
  const { data: dealers = [] } = month;
  const send = async () => {
    Keyboard.dismiss();
    const others = (now()?.months ?? []).filter((one) => !isSame(one, month.period));
    const all = [{ month: month.period, dealers }, ...(await Promise.all(others.map(loadMonth)))];
    // A period without a month includes the sales of all months, so a sale may be there twice.
    const sales = removeDuplicate(all.flatMap(salesOf), 'SaleId');
    const stores = new Set(sales.map(({ ShopId }) => ShopId));
    await Promise.all([...stores].map((shopId) => photosWritten({ shopId, reportId: 0 })));
    let unsent: PhotoInfo[] = [];
    await SelloutAPI.checkPhotoEvident((photos) => {
      unsent = photos;
    });
    const proofs = proofsOf(sales, entries, unsent);
    const lead = async (place: Place) => {
      const there = all.find((one) => salesOf(one).includes(place.row as EvidenceSale));
      if (there && !isSame(there.month, month.period)) await month.show(there.month);
      onPlace(place, there?.dealers ?? []);
      showPlace(place);
    };
    const checks: Checks = [
      () => !proofs.length && { text: 'Chưa có chứng từ mới để gửi', by: 'toast' },
      () => faultOfEvidence(proofs, isByPhotos),
      agrees('Gửi báo cáo', question, 'Có', 'Không'),
    ];
    if (!(await runChecks(checks, undefined, { showPlace: lead }))) return;
    let isAccepted = false;
    await SelloutAPI.UploadDataEvident(proofs.map(uploadOf), (text, isSent) => {
      isAccepted = isSent;
      const tell = isSent ? ToastSuccess : ToastError;
      tell(text, 'Thông báo', 'top');
    });
    if (!isAccepted) return;
    await write({ ...afterSend(now() ?? {}, proofs), months: undefined });
    await month.reload();
  };
  return {
    month,
    dealers,
    entries,
    fault,
    isSending,
    edit: ({ SaleId }: EvidenceSale, changes: Entry) => {
      const months = now()?.months ?? [];
      void write({
        [SaleId]: { ...now()?.[SaleId], ...changes },
        months: months.some((one) => isSame(one, month.period)) ? months : [...months, month.period],
      });
    },
    send: () => run(send),
  };
}
