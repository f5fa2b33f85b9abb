import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { agrees, type Checks } from '@/core/checks/checks';
import { countDuplicate } from '@/core/format/lists';
import { isOn, recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { ofRecord } from '@/photos/album/albumPhotos';
import type { PhotoSource } from '@/photos/ownPhotos';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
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

/** The photos of a promotion that was deleted go, too. */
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
  const { rows, reload, entry, ...actions } = usePromotions(visit);
  const { data: choices } = useLoaded(loadChoices);
  const { photos = [], take, pick, remove } = usePhotoReport();
  const report = useVisitReport({
    closedBy: ['lock', 'otherDay'],
    // More may be entered after a send.
    isSent: false,
    read: readUnsent,
    checks,
    send: (_, { visit }) => UploadController.DataPromotion(visit, reload),
  });
  const [, run] = useBusy();
  const addPhoto = (source: PhotoSource, guid: string | null | undefined) =>
    run(() =>
      (source === 'camera' ? take : pick)({
        photoType: 'PROMOTION',
        guid,
        timeAs: 'YYYYMMDDHHmmss',
        fullTimeAs: 'YYYY/MM/DD HH:mm:ss',
      }),
    );

  if (entry && choices) {
    const own = photos.filter(({ guid }) => guid === entry.guiId);
    const close = async (isSaved: boolean) => {
      // Photos of a promotion that never was would keep the report waiting.
      if (!isSaved && !entry.Id && own.length) await remove(own);
      await actions.close();
    };
    return (
      <PromotionModel
        first={entry}
        visit={visit}
        choices={choices}
        settings={settings}
        photos={own}
        addPhoto={(source) => addPhoto(source, entry.guiId)}
        onChange={actions.note}
        onClose={close}
      />
    );
  }
  const counts = countDuplicate(photos, 'guid');
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows || !choices || entry === undefined}>
      <GroupedList
        rows={rows ?? []}
        empty="Chưa có khuyến mãi"
        extraData={[counts, report.busy]}
        header={<View style={{ height: space.l }} />}
        footer={<View style={{ height: height / 3 }} />}
        renderRow={(row) => (
          <PromotionResRow
            promotion={row}
            photoCount={counts[row.guiId ?? ''] ?? 0}
            isFree={!report.busy}
            hasLibrary={!isOn(settings.isHideUpload)}
            onEdit={() => actions.edit(row)}
            onDelete={() => void actions.remove(row)}
            onPhoto={(source) => void addPhoto(source, row.guiId)}
            onAlbum={() =>
              navigation.navigate('AlbumPhoto', { reportId: ofRecord, shopId: visit.shopId, guiId: row.guiId })
            }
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
