import { StyleSheet, View } from 'react-native';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { YesNoInput } from '@/inputs/YesNoInput';
import type { Shelf } from '@/storage/tracking/shelf';
import { space } from '@/Themes/tokens';

const columns = [
  { field: 'shelfvalue', title: 'Quầy kệ' },
  { field: 'pgvalue', title: 'PG' },
] as const;

export function ColumnTitles() {
  const { fill, ink } = filled(useColors().primary);
  const title = [styles.title, { color: ink }];
  return (
    <View style={[styles.row, { backgroundColor: fill, borderColor: fill }]}>
      <AppText style={[title, styles.name]}>Hãng</AppText>
      {columns.map((column) => (
        <AppText key={column.field} style={[title, styles.column, { textAlign: 'center' }]}>
          {column.title}
        </AppText>
      ))}
    </View>
  );
}

interface Props {
  shelf: Shelf;
  isOpen: boolean;
  onChange: (answer: Partial<Shelf>) => void;
}

/** A brand with its two answers. */
export function ShelfRow({ shelf, isOpen, onChange }: Props) {
  const { light, surface } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <AppText style={styles.name}>{shelf.competitorName}</AppText>
      {columns.map(({ field, title }) => (
        <View key={field} role="group" aria-label={phrase`${shelf.competitorName}: ${title}`} style={styles.column}>
          <YesNoInput
            value={shelf[field] === null ? null : shelf[field] === 1}
            isOpen={isOpen}
            onAnswer={(answer) => onChange({ [field]: answer ? 1 : 0 })}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.s, borderBottomWidth: 1 },
  title: { fontWeight: '700' },
  name: { flex: 1, paddingHorizontal: space.l, fontWeight: '600' },
  column: { width: '30%', alignItems: 'center' },
});
