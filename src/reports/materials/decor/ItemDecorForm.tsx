/*
 * Draws an item as a card with a row for each element of its template. The first element is the
 * pattern for new entries, so its row becomes the button that adds one, and the rows after it show
 * the entered sizes. Presses are passed on by index, and the card itself changes nothing.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { type DecorItem, type Entry, entriesOf, isSent, sizesOf } from './entries';

interface Props {
  item: DecorItem;
  /** The report is not being checked or sent. */
  isFree: boolean;
  /** Opens an entry by its index; 0 makes a new one. */
  onOpen: (index: number) => void;
  /**
   * Counts the pattern as 0, so the first real entry is 1.
   */
  onRemove: (index: number) => void;
}

/**
 * A missing size is written as 0: Dài 5 and Cao null with the unit cm give "Dài 5 Cao 0 cm".
 */
const describe = (entry: Entry, { unit }: DecorItem) =>
  [...sizesOf(entry).map(({ name, size }) => `${name} ${size ?? 0}`), unit].join(' ');

/** A shelf or decoration with the sizes that were entered of it. */
export function ItemDecorForm({ item, isFree, onOpen, onRemove }: Props) {
  // An item whose template holds no list gets no rows, and so no button to add an entry. A sent
  // entry loses its bin but can still be opened. While the report is busy the buttons are disabled
  // and the bins are gone.
  const { danger, greylight } = useColors();
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <AppText style={styles.name}>{item.itemName}</AppText>
        <AppText style={[styles.label, { color: greylight }]}>Kích thước</AppText>
      </View>
      {entriesOf(item).map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is identified by its index
        <View key={index} style={styles.line}>
          {!!index && !!entry.newName && <AppText style={styles.entryName}>{entry.newName}</AppText>}
          <Button
            kind="quiet"
            icon={index ? undefined : 'plus'}
            title={index ? describe(entry, item) : 'Thêm kích thước'}
            disabled={!isFree}
            onPress={() => onOpen(index)}
            style={styles.entry}
          />
          {!!index && !isSent(entry) && isFree && (
            <ButtonAction iconName="trash" iconSize={18} iconColor={danger} onPress={() => onRemove(index)} />
          )}
        </View>
      ))}
    </Card>
  );
}

/**
 * Beside a name, the button with the sizes gets twice the share of the width.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontWeight: '600' },
  label: { fontSize: font.small },
  entryName: { flex: 1 },
  entry: { flex: 2 },
});
