import { StyleSheet } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { ListRow } from '@/components/view/ListRow';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { Counted, CountForm } from './forms';
import type { useBrandCounts } from './useBrandCounts';

type Props = Pick<CountForm, 'name' | 'levels' | 'placeholder' | 'endAfter'> &
  Pick<ReturnType<typeof useBrandCounts>, 'rows' | 'form'>;

/** The counts of the other brands, with a field for each. The heading of a brand shows its total. */
export function BrandCounts({ rows, form, name, levels, placeholder, endAfter }: Props) {
  const withTotal = ({ divisionId, division }: Counted) => {
    const own = rows.filter((row) => row.divisionId === divisionId);
    return phrase`${division} - Total: ${own.reduce((sum, { quantity }) => sum + (Number(quantity) || 0), 0)}`;
  };
  return (
    <GroupedList
      rows={rows}
      id="key"
      levels={levels.map((by) => (by === 'divisionId' ? { by, title: withTotal } : { by }))}
      footer={<AppText style={styles.end}>{rows.length > endAfter ? 'Đã xem hết' : ''}</AppText>}
      renderRow={(row, index) => (
        <ListRow>
          <AppText style={styles.name}>{row[name]}</AppText>
          <NumberField
            name="quantity"
            value={row.quantity}
            index={index}
            totalRow={rows.length}
            placeholder={placeholder}
            label={phrase`${placeholder} ${row.division} ${row[name]}`}
            editable={form.canEdit()}
            onChange={(quantity) => form.onChange(row, { quantity })}
            style={styles.count}
          />
        </ListRow>
      )}
    />
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, fontWeight: '500' },
  count: { width: 140 },
  end: { padding: space.l, paddingBottom: 180, textAlign: 'center', fontSize: font.small },
});
