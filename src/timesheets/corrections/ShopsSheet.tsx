/*
 * Shows the stores visited on a day in a scrolling sheet, each with check-in, check-out and total
 * time. The sheet is registered when the module loads, and `showShops` is how other code opens it
 * with a list of stores.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

/** A store that was visited on the day. */
export interface IssueShop {
  /**
   * Each text may be null; the row and its column titles are then still drawn, with nothing in
   * that place.
   */
  ShopName: string | null;
  TimeCI: string | null;
  TimeCO: string | null;
  TotalTime: string | null;
}

function ShopsSheet({ payload: shops }: SheetProps<IssueShop[]>) {
  // The height follows the window: at 900 the sheet is at least 360 and at most 600 high, and
  // longer lists scroll.
  const { height } = useWindowDimensions();
  return (
    <ScrollView style={{ minHeight: height / 2.5, maxHeight: height / 1.5 }} contentContainerStyle={styles.shops}>
      {shops.map((shop, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a store can be visited twice
        <Shop key={index} shop={shop} />
      ))}
    </ScrollView>
  );
}

/**
 * Called once at module level, not in a component, so rendering never registers the sheet again.
 */
export const showShops = registerSheet('shopsOfDay', ShopsSheet);

function Shop({ shop: { ShopName, TimeCI, TimeCO, TotalTime } }: { shop: IssueShop }) {
  const { grayLight, greylight } = useColors();
  // The titles are also the React keys of the columns, so they must differ from each other.
  const columns = [
    ['CheckIn', TimeCI],
    ['CheckOut', TimeCO],
    ['Tổng thời gian', TotalTime],
  ];
  return (
    <View style={[styles.shop, { borderColor: grayLight }]}>
      <AppText style={styles.name}>{ShopName}</AppText>
      <View style={styles.columns}>
        {columns.map(([title, value]) => (
          <View key={title} style={styles.column}>
            <AppText style={{ fontSize: font.small, color: greylight }}>{title}</AppText>
            <AppText>{value}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shops: { paddingHorizontal: space.l, paddingBottom: space.xl },
  shop: { paddingVertical: space.m, gap: space.s, borderBottomWidth: StyleSheet.hairlineWidth },
  name: { fontWeight: '700', textAlign: 'center' },
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: space.xs },
});
