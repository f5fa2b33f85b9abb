import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { ListRow } from '@/components/view/ListRow';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import type { PosmProduct } from '@/storage/materials/products';
import { font, space } from '@/Themes/tokens';

const levels = [
  { by: 'categoryId', title: ({ categoryName }: PosmProduct) => phrase`Ngành hàng: ${categoryName}` },
] as const;

/** The products whose display misses its target without a note that says why. */
function OffTarget({ payload: rows, close }: SheetProps<readonly PosmProduct[]>) {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.sheet}>
      <SheetTitle>Danh sách sản phẩm cần hoàn thiện</SheetTitle>
      <Line texts={['Sản phẩm', 'Chỉ tiêu', 'Thực tế']} isHead />
      <View style={{ height: height * 0.4 }}>
        <GroupedList
          rows={rows}
          levels={levels}
          renderRow={({ productName, defaultValue, displayValue }) => (
            <Line texts={[productName, defaultValue, displayValue ?? 0]} />
          )}
        />
      </View>
      <AppText style={styles.ask}>Cần ghi chú các sản phẩm không đúng chỉ tiêu trưng bày</AppText>
      <Button title="OK" onPress={() => close()} style={styles.button} />
    </View>
  );
}

export const showOffTarget = registerSheet('offTarget', OffTarget);

interface LineProps {
  texts: readonly [name: string | null, target: string | number | null, actual: string | number];
  isHead?: true;
}

function Line({ texts: [name, ...numbers], isHead }: LineProps) {
  const look = isHead && { fontWeight: '700' as const };
  return (
    <ListRow>
      <AppText style={[{ flex: 1 }, look]}>{name}</AppText>
      {numbers.map((number, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a number is identified by its column
        <AppText key={index} style={[styles.number, look]}>
          {number}
        </AppText>
      ))}
    </ListRow>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingBottom: space.l },
  number: { width: 68, textAlign: 'right' },
  ask: { padding: space.l, fontSize: font.small, fontStyle: 'italic', textAlign: 'center' },
  button: { marginHorizontal: space.l },
});
