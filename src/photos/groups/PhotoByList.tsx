import { FlatList, StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { font, space } from '@/Themes/tokens';
import type { GroupSource } from '../report/groups';
import { photosWith } from '../report/minimums';
import { usePhotoReport } from '../report/usePhotoReport';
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
  const { menu, visit, photos = [], send, busy } = usePhotoReport(isTakeInOther ? kpiData : undefined);
  const { data: config, isLoading, reload } = useLoaded(() => listConfig(visit.shopId, menu.id));
  const { rules, rows } = config ?? nothing;

  const open = ({ code, groups }: ListRow) =>
    navigation.navigate('photogroup', {
      Status: photosWith(photos, code)[0]?.dataUpload ?? 0,
      dataImageList: groups.length ? groups : (dataImageList ?? rules.ImageByList ?? []),
      keyPhoto: code,
      kpiData: menu,
      isTakeInOther: true,
      hideIcon: true,
    });

  const mayGo = (taken: PhotoInfo[]) => {
    const fault = faultOf(config ?? nothing, taken);
    if (fault) ToastError(fault);
    return (
      !fault && confirm('Chú ý', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?', 'Ok', 'Huỷ')
    );
  };

  return (
    <Page>
      <HeaderCustom
        title={menu.menuNameVN || 'Chụp hình'}
        leftFunc={() => navigation.goBack()}
        iconRight="cloud-upload-alt"
        rightFunc={() => send({ mayGo, tell: 'toast', taskAlter: 'Đã hoàn thành' })}
        busy={busy}
      />
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          isLoading ? null : (
            <EmptyState icon="th-large" text="Chưa có hạng mục chụp hình" onRetry={config ? undefined : reload} />
          )
        }
        renderItem={({ item }) => <Row row={item} photos={photosWith(photos, item.code)} onPress={() => open(item)} />}
      />
    </Page>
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
