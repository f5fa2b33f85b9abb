import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { agrees, type Checks } from '@/core/checks/checks';
import { isOn, recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getAllPhotosUpload } from '@/storage/photos/photoReads';
import { PromotionItemUpload } from '@/storage/prices/promotions';
import { getLstCompetitorsRavenel } from '@/storage/queries/brands';
import { PromotionGetList } from '@/storage/queries/marketRows';
import { getCategoryPromotion } from '@/storage/queries/products';
import { UploadController } from '@/storage/send/UploadController';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { hasUnsent, type Waiting } from '../../kit/frame/unsent';
import { type ReportOf, useVisitReport } from '../../kit/frame/useVisitReport';
import { useRecordPhotos } from '../../kit/records/useRecordPhotos';
import type { PromotionSettings } from './entryRules';
import { PromotionModel } from './PromotionModel';
import { PromotionResRow } from './PromotionResRow';
import { usePromotions } from './usePromotions';

const checks: Checks<Waiting> = [
  hasUnsent(PromotionGetList),
  agrees('Gửi báo cáo', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không?', 'Có', 'Không'),
];

const loadChoices = async () => ({
  brands: await getLstCompetitorsRavenel(),
  categories: await getCategoryPromotion(),
});

/** What is still to be sent, including the photos of deleted promotions. */
async function readUnsent({ visit }: ReportOf): Promise<Waiting> {
  const { res } = await PromotionItemUpload(visit);
  const photos = await getAllPhotosUpload(visit.reportId, visit.shopId, visit.workDate);
  return { visit, unsent: res && [...res, ...photos] };
}

/** The promotions that brands run in a store. */
export function Promotion({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const menu = useAppState((state) => state.kpiinfo);
  const settings = recordIn<PromotionSettings>(menu.reportItem) ?? {};
  const visit = { ...useAppState((state) => state.workinfo), reportId: menu.id };
  const { rows, form, isLoading, ...actions } = usePromotions(visit, settings);
  const { data: choices } = useLoaded(loadChoices);
  const photos = useRecordPhotos(navigation, {
    photoType: 'PROMOTION',
    timeAs: 'YYYYMMDDHHmmss',
    fullTimeAs: 'YYYY/MM/DD HH:mm:ss',
  });
  const report = useVisitReport({
    closedBy: ['lock', 'otherDay'],
    // More promotions can be entered after a send.
    isSent: false,
    read: readUnsent,
    checks,
    send: (_, { visit }) => actions.send(() => UploadController.DataPromotion(visit)),
  });

  if (form && choices) {
    const { guiId = null } = form.entry;
    const { onPhoto } = photos.ofRow({ guiId });
    return <PromotionModel form={form} choices={choices} photos={photos.of(guiId)} addPhoto={onPhoto} />;
  }
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading || !choices}>
      <GroupedList
        rows={rows ?? []}
        empty="Chưa có khuyến mãi"
        extraData={[photos.counts, report.busy]}
        header={<View style={{ height: space.l }} />}
        footer={<View style={{ height: height / 3 }} />}
        renderRow={(row) => (
          <PromotionResRow
            key={row.Id}
            promotion={row}
            isFree={!report.busy}
            hasLibrary={!isOn(settings.isHideUpload)}
            onEdit={() => actions.open(row)}
            onDelete={() => actions.remove(row)}
            {...photos.ofRow(row)}
          />
        )}
      />
      <FloatActionButton
        typeAction={TypeFAB.pressItem}
        titleAction="Thêm"
        iconActionName="add-circle-outline"
        disabled={report.busy}
        onAction={actions.add}
        containerStyle={styles.add}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ add: { bottom: space.xl } });
