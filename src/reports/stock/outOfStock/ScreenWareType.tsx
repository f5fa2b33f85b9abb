import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { dataOf } from '@/core/request/dataOf';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { OOSAPI, type OOSWarehouse } from '@/storage/stock/outOfStock/OOSAPI';
import { font, radius, space } from '@/Themes/tokens';

/** The warehouses that serve the current store. Shows nothing if there are none. */
export function ScreenWareType() {
  const shopId = useAppState((state) => state.shopinfo?.shopId) ?? 0;
  const reportId = useAppState((state) => state.kpiinfo.id) ?? 0;
  const { fill, ink } = filled(useColors().primary);
  const { data: warehouses, isLoading } = useLoaded(() => listOf(shopId, reportId), `${shopId} ${reportId}`);
  if (isLoading) return <ActivityIndicator color={fill} style={styles.busy} />;
  if (!warehouses?.length) return null;
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {warehouses.map(({ wareType, wareHouseName, wareHouseCode }) => (
          <View key={`${wareType} ${wareHouseCode}`} style={[styles.card, { backgroundColor: fill }]}>
            <AppText style={{ color: ink, fontWeight: '700' }}>{wareType}</AppText>
            <AppText style={[styles.line, { color: ink }]}>{wareHouseName}</AppText>
            <AppText style={[styles.line, { color: ink }]}>{wareHouseCode}</AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const listOf = (shopId: number, reportId: number) =>
  dataOf<OOSWarehouse[]>((onRows) => OOSAPI.GetListWareType(shopId, reportId, onRows));

const styles = StyleSheet.create({
  busy: { padding: space.s },
  strip: { gap: space.s, paddingHorizontal: space.l, paddingTop: space.m },
  card: { padding: space.m, borderRadius: radius.m },
  line: { fontSize: font.small, fontStyle: 'italic' },
});
