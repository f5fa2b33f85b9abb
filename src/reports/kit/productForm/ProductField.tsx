import type { StyleProp, TextStyle } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import type { AmountRule } from '@/components/number/rules';
import { phrase } from '@/core/format/text';
import type { ListInput } from '../rules/entries';
import { kindOf } from './fields';
import { type ProductRow, useRowForm } from './rowForm';

interface ProductFieldProps {
  row: ProductRow;
  input: ListInput;
  /** The place of the row in its list, for the column in which the submit key goes down. */
  index?: number;
  /** What the number must be when the field is left. */
  rule?: AmountRule;
  /** With what the field then holds. */
  onLeave?: (value: number | null) => void;
  /** The member of the row that marks a refused number; named after its column unless given. */
  mark?: string;
  placeholder?: string;
  style?: StyleProp<TextStyle>;
}

/** A number of a product, kept by the form around it. */
export function ProductField(props: ProductFieldProps) {
  const { row, input, index, rule, onLeave, placeholder, style } = props;
  const { onChange, onMark, isOpen } = useRowForm();
  const { name, displayType } = input;
  const kind = kindOf(input);
  const values = row as object as Record<string, unknown>;
  const { mark = `${displayType}Error` } = props;
  return (
    <NumberField
      name={displayType}
      value={values[displayType] as number | null}
      onChange={(value) => onChange(row, { [displayType]: value })}
      keepZero={!kind.isMoney || rule?.mayBeZero}
      rule={rule}
      onLeave={(value, refused) => {
        if (rule && refused !== (values[mark] === 1)) onMark(row, { [mark]: refused ? 1 : 0 });
        onLeave?.(value);
      }}
      isWrong={values[mark] === 1}
      placeholder={placeholder ?? input.placeholder ?? kind.placeholder}
      label={phrase`${name} ${row.productName}`}
      editable={isOpen(row)}
      index={index}
      style={style}
    />
  );
}
