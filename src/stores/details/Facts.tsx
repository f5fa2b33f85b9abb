import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { formatPhone } from '@/core/format/validation';
import { useColors } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

type Fact = [title: string, value: (store: Partial<ShopInfo>) => string | number | null | undefined, unknown?: string];

const facts: Fact[] = [
  ['Mã cửa hàng', ({ shopCode }) => shopCode],
  ['Cửa hàng', ({ shopName }) => shopName, 'Chưa có thông tin'],
  ['Tỉnh/TP', ({ province }) => province, 'Chưa có thông tin Tỉnh/TP'],
  ['Quận/huyện', ({ district }) => district, 'Chưa có thông tin quận/huyện'],
  ['Phường/xã', ({ town }) => town, 'Chưa có thông tin phường/xã'],
  ['Số nhà/Đường', ({ address }) => address, 'Chưa có thông tin nhà/Đường'],
  ['Khu vực', ({ region }) => region],
  ['Vùng', ({ area }) => area],
  ['Diện tích', ({ storeSize }) => storeSize, 'Chưa có thông tin diện tích'],
  ['Người liên hệ', ({ contactName }) => contactName, 'Chưa có thông tin tên người liên hệ'],
  ['Số điện thoại', ({ phone }) => formatPhone(phone), 'Chưa có thông tin số điện thoại'],
  ['Email', ({ email }) => email, 'Chưa có thông tin email'],
];

export function Facts({ store }: { store: Partial<ShopInfo> }) {
  const { greylight, hint, surface } = useColors();
  return (
    <Card style={styles.card}>
      {facts.map(([title, read, unknown = ''], index) => {
        const value = read(store);
        const isKnown = value !== undefined && value !== null && value !== '';
        return (
          <View key={title} style={[styles.fact, index > 0 && { borderTopWidth: 1, borderColor: surface }]}>
            <AppText style={[styles.title, { color: greylight }]}>{title}</AppText>
            <AppText selectable={isKnown} style={[styles.value, !isKnown && { color: hint }]}>
              {isKnown ? value : unknown}
            </AppText>
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, paddingVertical: space.xs, gap: 0 },
  fact: { flexDirection: 'row', alignItems: 'baseline', gap: space.m, paddingVertical: space.m },
  title: { width: '34%', fontSize: font.small },
  value: { flex: 1 },
});
