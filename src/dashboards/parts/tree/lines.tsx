import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { type Entry, productTexts, saleTexts } from './entries';
import type { DetailLine } from './rows';

export function ProductLine({ line }: { line: DetailLine }) {
  const { danger, light, dark } = useColors();
  const isOut = isOn(line.isProductOOS);
  return (
    <View style={[styles.line, { backgroundColor: light }]}>
      <AppText style={[styles.name, { color: isOut ? readable(danger, light) : dark }]}>
        {phrase`Sản phẩm: ${line.ProductName}${isOut ? ' - Hết hàng' : ''}`}
      </AppText>
      <Texts texts={productTexts(line)} />
    </View>
  );
}

type Sale = Extract<Entry, { kind: 'sale' }>;

/** A sale, below the headings of the groups that begin with it. */
export function SaleLine({ line, outer, inner }: Pick<Sale, 'line' | 'outer' | 'inner'>) {
  const { accent, light, surface } = useColors();
  return (
    <View style={{ backgroundColor: light }}>
      {outer && (
        <View style={[styles.head, { backgroundColor: surface }]}>
          <Icon type="ionicon" name={outer.icon} size={18} color={accent} />
          <AppText style={styles.title}>{outer.title}</AppText>
          <AppText style={styles.total}>{outer.total}</AppText>
        </View>
      )}
      {inner && (
        <View style={styles.head}>
          <AppText style={styles.title}>{inner.title}</AppText>
          <AppText style={styles.total}>{inner.total}</AppText>
        </View>
      )}
      <View style={styles.line}>
        <AppText style={styles.name}>{phrase`Sản phẩm: ${line.ProductName}`}</AppText>
        <Texts texts={saleTexts(line)} />
      </View>
    </View>
  );
}

const Texts = ({ texts }: { texts: readonly (string | false)[] }) =>
  texts.map(
    (text) =>
      text && (
        <AppText key={text} style={styles.text}>
          {text}
        </AppText>
      ),
  );

const inside = space.xxl;
const styles = StyleSheet.create({
  line: { gap: 2, paddingLeft: inside, paddingRight: space.l, paddingVertical: space.s },
  name: { fontSize: font.small, fontWeight: '600' },
  text: { fontSize: font.small },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingLeft: inside,
    paddingRight: space.l,
    paddingVertical: space.s,
  },
  title: { flex: 1, fontSize: font.small, fontWeight: '700' },
  total: { fontSize: font.small, fontWeight: '700' },
});
