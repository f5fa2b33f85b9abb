import { choosePeriod } from '@/components/period/PeriodSheet';
import { RecordPage } from '@/components/record/RecordPage';
import type { RecordForm } from '@/components/record/useRecordForm';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { Questions } from '@/inputs/Questions';
import type { PhotoSource } from '@/photos/ownPhotos';
import type { Promotion } from '@/storage/prices/promotions';
import { type Choices, questionsOf } from './questions';

interface Props {
  form: RecordForm<Partial<Promotion>>;
  choices: Choices;
  photos: readonly PhotoInfo[];
  addPhoto: (source: PhotoSource) => Promise<unknown>;
}

const dayOf = (day: number | null | undefined) => dayjs(String(day), 'YYYYMMDD');
const numberOf = (day: string) => Number(day.replaceAll('-', ''));

/** The form for a promotion that a brand runs in the store. */
export function PromotionModel({ form, choices, photos, addPhoto }: Props) {
  const { entry, edit, busy } = form;
  const { fromDate, toDate } = entry;
  const choosePromotionDays = async () => {
    const [from, to] = [fromDate, toDate].map((day) => dayOf(day).format('YYYY-MM-DD'));
    const period = await choosePeriod({ fromDate: from ?? '', toDate: to ?? '' }, { mayBeDay: true });
    if (period) edit({ fromDate: numberOf(period.fromDate), toDate: numberOf(period.toDate) });
  };
  const [brand, category, ...others] = questionsOf(entry, choices, photos, addPhoto);
  return (
    <RecordPage form={form} title={entry.Id ? 'Sửa khuyến mãi' : 'Thêm khuyến mãi'} savesBelow>
      <Questions questions={[brand, category]} isOpen={!busy} onChange={edit} />
      <Labelled name="fromDate" answer={`${fromDate} ${toDate}`} label="Thời gian">
        <ChosenField
          label="Thời gian"
          icon="calendar-alt"
          text={phrase`${dayOf(fromDate).format('DD/MM/YYYY')} - ${dayOf(toDate).format('DD/MM/YYYY')}`}
          hint="Chọn ngày"
          isOpen={!busy}
          onPress={choosePromotionDays}
        />
      </Labelled>
      <Questions questions={others} isOpen={!busy} onChange={edit} />
    </RecordPage>
  );
}
