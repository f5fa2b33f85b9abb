import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { formatNumber } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { NamedLine } from '@/storage/sellIn/lines';
import { space } from '@/Themes/tokens';
import { QuantityMark } from './QuantityMark';

interface Props {
  line: NamedLine;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/** A line of the visit's orders. */
export function LineCard({ line, isChosen, ...press }: Props) {
  const { danger, light, success, yellowdark } = useColors();
  const { orderNo, competitorName, categoryName, productName, priceNPP, priceValue, quantityValue, isUploaded } = line;
  const price = (title: string, value: number | null) =>
    Number(value) > 0 && <AppText style={styles.detail}>{`${title} : ${formatNumber(value, ',')}`}</AppText>;
  return (
    <Press {...press} aria-pressed={isChosen} style={styles.row}>
      <Card style={styles.card}>
        <View style={styles.texts}>
          <AppText
            style={[styles.strong, { color: readable(danger, light) }]}
          >{`Số hóa đơn: ${orderNo ?? ''}`}</AppText>
          <AppText style={styles.detail}>
            {`Sản phẩm: ${[competitorName, categoryName, productName].filter(Boolean).join(' / ')}`}
          </AppText>
          {price('Giá nhà phân phối', priceNPP)}
          {price('Giá sản phẩm', priceValue)}
        </View>
        <QuantityMark quantity={quantityValue} color={isUploaded === 1 ? success : yellowdark} isChosen={isChosen} />
      </Card>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.l, marginVertical: space.s },
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1, gap: 2 },
  strong: { fontWeight: '700' },
  detail: { fontStyle: 'italic' },
});
