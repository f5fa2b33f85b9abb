import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { countDuplicate } from '@/core/format/lists';
import { type Flag, isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { ofRecord } from '@/photos/album/albumPhotos';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import type { Sale } from '@/storage/sellOut/sales';
import { UploadController } from '@/storage/send/UploadController';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { SaleForm } from './SaleForm';
import { SaleRow } from './SaleRow';
import { isNoSale } from './saleTexts';
import { checks, readUnsent, reportIdOf, settingsOf } from './sending';
import { useSales } from './useSales';

const invoice = 'SELLOUT_INVOICE';

/** What was sold in a visit. */
export function SellOut({ navigation, route }: ScreenProps<{ isManageShop?: Flag } | undefined>) {
  const { height } = useWindowDimensions();
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const menu = { id: reportIdOf(kpiinfo) };
  const visit = { ...useAppState((state) => state.workinfo), reportId: menu.id };
  const { catalogue, sales, reload, entry, ...actions } = useSales(visit);
  const { photos = [], take, pick } = usePhotoReport(menu);
  const report = useVisitReport({
    menu,
    closedBy: ['lock'],
    // More may be sold after a send.
    isSent: false,
    read: readUnsent,
    checks,
    send: async (_, { visit }) => {
      await UploadController.DataSellout(visit);
      await reload();
    },
  });
  const [, run] = useBusy();

  if (entry && catalogue) {
    return (
      <SaleForm
        first={entry}
        catalogue={catalogue}
        settings={settingsOf(kpiinfo)}
        visit={visit}
        kept={actions.kept}
        onKeep={actions.keep}
        onChange={actions.noteDraft}
        onClose={actions.close}
      />
    );
  }
  const rows = sales?.rows ?? [];
  const counts = countDuplicate(photos, 'guid');
  const showAlbum = ({ guiId }: Sale) =>
    navigation.navigate('AlbumPhoto', { reportId: ofRecord, shopId: visit.shopId, guiId });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title="Báo cáo số bán"
      isLoading={!sales || !catalogue || entry === undefined}
    >
      <GroupedList
        rows={rows}
        empty="Chưa có số bán"
        extraData={[counts, report.isOpen]}
        header={<View style={{ height: space.l }} />}
        footer={<View style={{ height: height / 3 }} />}
        renderRow={(sale) => (
          <SaleRow
            sale={sale}
            photoCount={counts[sale.guiId ?? ''] ?? 0}
            isOpen={report.isOpen}
            onEdit={() => actions.edit(sale)}
            onDelete={() => void actions.remove(sale)}
            onPhoto={(source) => {
              const add = source === 'camera' ? take : pick;
              void run(() => add({ photoType: invoice, guid: sale.guiId }));
            }}
            onAlbum={() => showAlbum(sale)}
          />
        )}
      />
      {sales?.mayBeNone && (
        <FloatActionButton
          typeAction={TypeFAB.pressItem}
          titleAction="No Sell"
          iconActionName="ellipse-outline"
          disabled={rows.length > 0 || !report.isOpen}
          onAction={() => void run(actions.sayNone)}
          containerStyle={styles.left}
        />
      )}
      <FloatActionButton
        typeAction={TypeFAB.pressItem}
        titleAction={`Tổng số lượng ${sales?.total ?? 0}`}
        iconActionName="add-circle-outline"
        disabled={rows.some(isNoSale) || !report.isOpen}
        onAction={() => actions.add(isOn(route.params?.isManageShop))}
        containerStyle={styles.right}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  left: { left: space.l, right: 'auto', bottom: space.xl },
  right: { bottom: space.xl },
});
