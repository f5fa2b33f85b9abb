import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AmountRule } from '@/components/number/rules';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { ListInput } from '../rules/entries';
import { moneyRule } from '../rules/fields';
import { kindOf } from './fields';
import { ProductField } from './ProductField';
import type { ProductRow } from './rowForm';

interface Props {
  row: ProductRow;
  index: number;
  /** Replaces the name, for a product that is still to be added. */
  head?: ReactNode;
  /** Shown under the name. Default: the product's code. */
  note?: string;
  /** The numbers that are asked for, under the name. */
  fields?: readonly ListInput[];
  /** The rule for a number when the user leaves its field. By default only amounts of money have one. */
  ruleOf?: (input: ListInput) => AmountRule | undefined;
  /** Called when the user leaves a field, with the value that remains. */
  onLeave?: (input: ListInput, value: number | null) => void;
  before?: ReactNode;
  /** Behind the name, or under it where there is no room. */
  beside?: ReactNode;
  /** Gives the card a border in the warning colour. */
  isOdd?: boolean;
  /** Below the fields. */
  children?: ReactNode;
}

const money = moneyRule();
const usualRule = (input: ListInput) => (kindOf(input).isMoney ? money : undefined);

/** A product with the numbers that are asked for of it. */
export function ProductCard(props: Props) {
  const {
    row,
    index,
    head,
    note = row.productCode,
    fields = [],
    ruleOf = usualRule,
    onLeave,
    before,
    beside,
    isOdd,
    children,
  } = props;
  const { greylight, warning } = useColors();
  return (
    <Card style={[styles.card, isOdd && { borderColor: warning, borderWidth: 2 }]}>
      {head ?? (
        <View style={styles.line}>
          {before}
          <View style={styles.texts}>
            <AppText style={styles.name}>{`${index + 1}. ${row.productName ?? ''}`}</AppText>
            {!!note && <AppText style={[styles.code, { color: greylight }]}>{note}</AppText>}
          </View>
          <View style={styles.beside}>{beside}</View>
        </View>
      )}
      {fields.length > 0 && (
        <View style={styles.fields}>
          {fields.map((input, fieldIndex) => (
            <View key={input.id} style={[styles.field, { width: widthOf(fieldIndex, fields.length) }]}>
              <AppText style={[styles.label, { color: greylight }]} numberOfLines={1}>
                {input.name}
              </AppText>
              <ProductField
                row={row}
                input={input}
                index={fieldIndex ? undefined : index}
                rule={ruleOf(input)}
                onLeave={(value) => onLeave?.(input, value)}
              />
            </View>
          ))}
        </View>
      )}
      {children}
    </Card>
  );
}

/** Rows of two fields. If their number is odd, the first row has three. */
const widthOf = (index: number, count: number) => (count % 2 === 0 || index > 2 ? '50%' : '33.33%');

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m, padding: space.m },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  texts: { flex: 1, minWidth: 150 },
  beside: { flexDirection: 'row', gap: space.s, marginLeft: 'auto' },
  name: { fontWeight: '600' },
  code: { fontSize: font.small, fontStyle: 'italic' },
  fields: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, marginHorizontal: -space.xs },
  field: { paddingHorizontal: space.xs, gap: 2 },
  label: { fontSize: font.tiny, textAlign: 'center' },
});
