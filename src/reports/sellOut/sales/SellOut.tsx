import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { type Flag, isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { inSeconds } from '@/storage/photos/newPhoto';
import { UploadController } from '@/storage/send/UploadController';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { useRecordPhotos } from '../../kit/records/useRecordPhotos';
import { SaleForm } from './SaleForm';
import { SaleRow } from './SaleRow';
import { isNoSale } from './saleTexts';
import { checks, noteInStore, readUnsent, reportIdOf, settingsOf } from './sending';
import { useSales } from './useSales';

/** What was sold in a visit. */
export function SellOut({ navigation, route }: ScreenProps<{ isManageShop?: Flag } | undefined>) {
  const { height } = useWindowDimensions();
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const menu = { id: reportIdOf(kpiinfo) };
  const visit = { ...useAppState((state) => state.workinfo), reportId: menu.id };
  const settings = settingsOf(kpiinfo);
  const { rows = [], total, catalogue, form, ...sales } = useSales(visit, settings);
  const photos = useRecordPhotos(navigation, { photoType: 'SELLOUT_INVOICE', pickedAs: inSeconds }, menu);
  const report = useVisitReport({
    menu,
    closedBy: ['lock'],
    // More sales can be added after a send.
    isSent: false,
    read: readUnsent,
    checks,
    send: async (_, { visit }) => {
      await sales.send(() => UploadController.DataSellout(visit));
      await noteInStore(visit);
    },
  });
  const [, run] = useBusy();

  if (form && catalogue) {
    return <SaleForm {...sales} form={form} catalogue={catalogue} settings={settings} visit={visit} />;
  }
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title="Báo cáo số bán"
      isLoading={sales.isLoading || !catalogue}
    >
      <GroupedList
        rows={rows}
        empty="Chưa có số bán"
        extraData={[photos.counts, report.isOpen]}
        header={<View style={{ height: space.l }} />}
        footer={<View style={{ height: height / 3 }} />}
        renderRow={(sale) => (
          <SaleRow
            key={sale.sellId}
            sale={sale}
            isOpen={report.isOpen}
            onEdit={() => sales.open(sale)}
            onDelete={() => sales.remove(sale)}
            {...photos.ofRow(sale)}
          />
        )}
      />
      {sales.mayBeNone && (
        <FloatActionButton
          typeAction={TypeFAB.pressItem}
          titleAction="No Sell"
          iconActionName="ellipse-outline"
          disabled={rows.length > 0 || !report.isOpen}
          onAction={() => void run(sales.sayNone)}
          containerStyle={styles.left}
        />
      )}
      <FloatActionButton
        typeAction={TypeFAB.pressItem}
        titleAction={`Tổng số lượng ${total}`}
        iconActionName="add-circle-outline"
        disabled={rows.some(isNoSale) || !report.isOpen}
        onAction={() => sales.add(isOn(route.params?.isManageShop))}
        containerStyle={styles.right}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  left: { left: space.l, right: 'auto', bottom: space.xl },
  right: { bottom: space.xl },
});
