import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import type { AmountRule } from '@/components/number/rules';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { ListInput } from '../rules/entries';
import { kindOf } from './fields';

export interface ProductRow {
  productId: number | null;
  productName: string | null;
  productCode: string | null;
  upload?: number | null;
}

interface Props<Row extends ProductRow> {
  row: Row;
  /** Its place in the list, and how many there are. */
  index: number;
  total: number;
  fields: readonly ListInput[];
  isOpen: boolean;
  /** What an amount of money must be when its field is left. */
  money: AmountRule;
  onChange: (row: Row, values: Partial<Row>) => void;
  /** An amount was refused, or is right again. */
  onMark: (row: Row, values: object) => void;
  /** Below the fields. */
  children?: ReactNode;
}

/** A product with the numbers that are asked for of it. */
export function ProductCard<Row extends ProductRow>(props: Props<Row>) {
  const { row, index, total, fields, isOpen, money, onChange, onMark, children } = props;
  const { greylight } = useColors();
  const values = row as Record<string, unknown>;
  const field = (input: ListInput, place: number) => {
    const { name, displayType } = input;
    const { placeholder, isMoney } = kindOf(input);
    const mark = `${displayType}Error`;
    return (
      <View key={input.id} style={[styles.field, { width: widthOf(place, fields.length) }]}>
        <AppText style={[styles.label, { color: greylight }]} numberOfLines={1}>
          {name}
        </AppText>
        <NumberField
          value={values[displayType] as number | null}
          onChange={(value) => onChange(row, { [displayType]: value } as Partial<Row>)}
          keepZero={!isMoney}
          rule={isMoney && money}
          onLeave={(_, refused) => isMoney && onMark(row, { [mark]: refused ? 1 : 0 })}
          isWrong={values[mark] === 1}
          placeholder={placeholder}
          label={`${name} ${row.productName ?? ''}`}
          editable={isOpen}
          // The submit key goes down the list in the first column.
          index={place ? undefined : index}
          totalRow={total}
        />
      </View>
    );
  };
  return (
    <Card style={styles.card}>
      <View>
        <AppText style={styles.name}>{`${index + 1}. ${row.productName ?? ''}`}</AppText>
        <AppText style={[styles.code, { color: greylight }]}>{row.productCode}</AppText>
      </View>
      <View style={styles.fields}>{fields.map(field)}</View>
      {children}
    </Card>
  );
}

/** Three fields in a line, then two; an even number goes by twos. */
const widthOf = (place: number, count: number) => (count % 2 === 0 || place > 2 ? '50%' : '33.33%');

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m, padding: space.m },
  name: { fontWeight: '600' },
  code: { fontSize: font.small, fontStyle: 'italic' },
  fields: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, marginHorizontal: -space.xs },
  field: { paddingHorizontal: space.xs, gap: 2 },
  label: { fontSize: font.tiny, textAlign: 'center' },
});
