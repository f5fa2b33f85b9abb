import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { LongScroll } from '@/components/view/LongScroll';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { type BrandProgress, isComplete } from './amounts';

interface Payload {
  brands: readonly BrandProgress[];
  /** Set if the report can be sent with missing prices. Returns whether it can be sent as it is. */
  maySend?: () => Promise<boolean>;
}

/** How many prices of each brand are complete. */
function ProgressSheet({ payload: { brands, maySend }, close }: SheetProps<Payload, boolean>) {
  return (
    <View style={styles.sheet}>
      <SheetTitle>Bạn chưa hoàn thành các mục màu đỏ bên dưới</SheetTitle>
      <LongScroll>
        {brands.map((brand) => (
          <BrandCard key={brand.id} brand={brand} />
        ))}
      </LongScroll>
      <View style={styles.buttons}>
        <Button kind={maySend ? 'quiet' : undefined} title="Đã biết" onPress={() => close()} style={styles.button} />
        {maySend && <Button title="Gửi" onPress={async () => (await maySend()) && close(true)} style={styles.button} />}
      </View>
    </View>
  );
}

/** Resolves to true if the user sends the report anyway. */
export const showProgress = registerSheet('priceProgress', ProgressSheet);

function BrandCard({ brand }: { brand: BrandProgress }) {
  const { count, name, done, fields } = brand;
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <AppText style={styles.name}>{name}</AppText>
        <Count done={done} of={count} isDone={isComplete(brand)} />
      </View>
      <View style={styles.line}>
        {fields.map((field) => (
          <View key={field.name} style={styles.field}>
            <AppText style={styles.label}>{field.name}</AppText>
            <Count done={field.done} of={count} isDone={field.done === count} />
          </View>
        ))}
      </View>
    </Card>
  );
}

function Count({ done, of, isDone }: { done: number; of: number; isDone: boolean }) {
  const { success, danger, light } = useColors();
  return (
    <AppText
      style={{ fontWeight: '700', color: readable(isDone ? success : danger, light) }}
    >{`${done}/${of}`}</AppText>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingHorizontal: space.l, paddingBottom: space.l, gap: space.m },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
  card: { gap: space.s },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontWeight: '700' },
  field: { flex: 1, alignItems: 'center' },
  label: { fontSize: font.tiny },
});
