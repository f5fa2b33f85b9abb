import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { choosePeriod } from '@/components/period/PeriodSheet';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import { useBackButton } from '@/core/events/hooks';
import { dayjs } from '@/core/format/dates';
import { confirm } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { Questions } from '@/inputs/Questions';
import type { PhotoSource } from '@/photos/ownPhotos';
import { InsertItemsPromotion, type Promotion, updateItemsPromotion } from '@/storage/prices/promotions';
import type { ReportVisit } from '@/storage/send/sendReport';
import { noteEntry } from '@/storage/visits/reportState';
import { space } from '@/Themes/tokens';
import { entryChecks, type PromotionSettings } from './entryRules';
import { type Choices, questionsOf } from './questions';

interface Props {
  first: Partial<Promotion>;
  visit: ReportVisit;
  choices: Choices;
  settings: PromotionSettings;
  photos: readonly PhotoInfo[];
  addPhoto: (source: PhotoSource) => Promise<unknown>;
  /** Hears of every change. */
  onChange: (entry: Partial<Promotion>) => void;
  onClose: (isSaved: boolean) => unknown;
}

const dayOf = (day: number | null | undefined) => dayjs(String(day), 'YYYYMMDD');
const numberOf = (day: string) => Number(day.replaceAll('-', ''));

/** A promotion that a brand runs in the store. */
export function PromotionModel({ first, visit, choices, settings, photos, addPhoto, onChange, onClose }: Props) {
  const [entry, setEntry] = useState(first);
  const latest = useRef(entry);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const edit = (values: Partial<Promotion>) => {
    fault?.end();
    latest.current = { ...latest.current, ...values };
    setEntry(latest.current);
    onChange(latest.current);
  };
  const { fromDate, toDate } = entry;
  const choosePromotionDays = async () => {
    const [from, to] = [fromDate, toDate].map((day) => dayOf(day).format('YYYY-MM-DD'));
    const period = await choosePeriod({ fromDate: from ?? '', toDate: to ?? '' }, { mayBeDay: true });
    if (period) edit({ fromDate: numberOf(period.fromDate), toDate: numberOf(period.toDate) });
  };

  const save = () =>
    run(async () => {
      Keyboard.dismiss();
      const facts = { entry: latest.current, settings, photos: photos.length };
      if (!(await runChecks(entryChecks, facts, { showPlace }))) return;
      if (!(await keep(latest.current, visit))) return;
      void noteEntry(visit);
      await onClose(true);
      ToastSuccess('Lưu thành công!');
    });
  const leave = async () => {
    if (busy) return;
    const isChanged = latest.current !== first || (!first.Id && photos.length > 0);
    if (isChanged && !(await confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp'))) return;
    await onClose(false);
  };
  useBackButton(() => {
    void leave();
    return true;
  });
  const [brand, category, ...others] = questionsOf(entry, choices, photos, addPhoto);
  return (
    <Page>
      <HeaderCustom title={entry.Id ? 'Sửa khuyến mãi' : 'Thêm khuyến mãi'} leftFunc={() => void leave()} />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.fields}>
          <Questions questions={[brand, category]} isOpen={!busy} onChange={edit} />
          <Labelled name="fromDate" answer={`${fromDate} ${toDate}`} label="Thời gian">
            <ChosenField
              label="Thời gian"
              icon="calendar-alt"
              text={`${dayOf(fromDate).format('DD/MM/YYYY')} - ${dayOf(toDate).format('DD/MM/YYYY')}`}
              hint="Chọn ngày"
              isOpen={!busy}
              onPress={choosePromotionDays}
            />
          </Labelled>
          <Questions questions={others} isOpen={!busy} onChange={edit} />
          <View style={{ height: space.xxl }} />
        </FormScroll>
      </FaultPlace>
      <Button title="Lưu" icon="save" busy={busy} onPress={save} style={styles.save} />
    </Page>
  );
}

function keep(entry: Partial<Promotion>, { workId }: ReportVisit): Promise<boolean> {
  const { categoryId, categoryName, competitorId, competitorName, titlePromotion, content, fromDate, toDate } = entry;
  const said = {
    categoryId: categoryId ?? null,
    categoryName: categoryName ?? null,
    competitorId: competitorId ?? null,
    competitorName: competitorName ?? null,
    titlePromotion: titlePromotion ?? '',
    content: content ?? '',
    fromDate: fromDate ?? null,
    toDate: toDate ?? null,
  };
  return entry.Id
    ? updateItemsPromotion({ Id: entry.Id, workId: entry.workId ?? null, ...said })
    : InsertItemsPromotion({ workId: workId ?? null, promotionId: 0, guiId: entry.guiId ?? null, upload: 0, ...said });
}

const styles = StyleSheet.create({
  fields: { gap: space.l, padding: space.l },
  save: { marginHorizontal: space.l, marginVertical: space.s },
});
