import { FlatList, StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { hasNoFault } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import type { GroupSource } from '@/photos/report/groups';
import { photosWith } from '@/photos/report/minimums';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { toldByToast } from '@/storage/send/sendAndTell';
import { UploadController } from '@/storage/send/UploadController';
import { font, space } from '@/Themes/tokens';
import { ReportPage } from '../frame/ReportPage';
import { useVisitReport } from '../frame/useVisitReport';
import { sureToSend } from '../rules/usual';
import { faultOf, type ListConfig, type ListRow, listConfig } from './listConfig';

interface Params {
  /** The photos belong to `kpiData`, not to the current report. */
  isTakeInOther?: boolean;
  kpiData?: Partial<MenuItem>;
  /** For rows without groups of their own. */
  dataImageList?: GroupSource;
}

const nothing: ListConfig = { rules: {}, rows: [] };

/** A photo report whose rows the server decides for each store. */
export function PhotoByList({ navigation, route }: ScreenProps<Params | undefined>) {
  const { isTakeInOther, kpiData, dataImageList } = route.params ?? {};
  const { menu, visit, photos = [], load: readPhotos } = usePhotoReport(isTakeInOther ? kpiData : undefined);
  const { data: config, isLoading, reload } = useLoaded(() => listConfig(visit.shopId, menu.id));
  const { rules, rows } = config ?? nothing;

  const open = ({ code, groups }: ListRow) =>
    navigation.navigate('photogroup', {
      dataImageList: groups.length ? groups : (dataImageList ?? rules.ImageByList ?? []),
      keyPhoto: code,
      kpiData: menu,
      isTakeInOther: true,
      hideIcon: true,
    });

  const report = useVisitReport<PhotoInfo[]>({
    menu,
    closedBy: [],
    isSent: false,
    read: readPhotos,
    checks: [hasNoFault((taken) => faultOf(config ?? nothing, taken)), sureToSend],
    send: (_, { visit }) => UploadController.DataPhoto(visit, { ...toldByToast, task: 'Đã hoàn thành' }),
  });
  return (
    <ReportPage navigation={navigation} report={report} title={menu.menuNameVN || 'Chụp hình'} isLoading={isLoading}>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <EmptyState icon="th-large" text="Chưa có hạng mục chụp hình" onRetry={config ? undefined : reload} />
        }
        renderItem={({ item }) => <Row row={item} photos={photosWith(photos, item.code)} onPress={() => open(item)} />}
      />
    </ReportPage>
  );
}

function Row({ row, photos, onPress }: { row: ListRow; photos: PhotoInfo[]; onPress: () => void }) {
  const { success, greylight } = useColors();
  return (
    <Card onPress={onPress} style={styles.row}>
      <View style={{ flex: 1, gap: space.xs }}>
        <AppText style={styles.name}>{row.name}</AppText>
        {!!row.descriptionName && (
          <AppText style={[styles.description, { color: greylight }]}>{row.descriptionName}</AppText>
        )}
      </View>
      <View>
        <Badge text={photos.length} color={photos[0]?.dataUpload === 1 ? success : undefined} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  rows: { flexGrow: 1, padding: space.l, gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { fontWeight: '600' },
  description: { fontSize: font.small, fontStyle: 'italic' },
});
