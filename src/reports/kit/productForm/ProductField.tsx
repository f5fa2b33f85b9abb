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
  /**
   * The index of the row. Fields that have it are linked: the submit key moves from each to the one in the next row.
   */
  index?: number;
  /** Checked when the user leaves the field. */
  rule?: AmountRule;
  /** Called when the user leaves the field, with the value that remains. */
  onLeave?: (value: number | null) => void;
  /** The member of the row that marks a refused number. Default: the name of the column with "Error" after it. */
  mark?: string;
  placeholder?: string;
  style?: StyleProp<TextStyle>;
}

/** A number of a product, which the surrounding form saves. */
export function ProductField(props: ProductFieldProps) {
  const { row, input, index, rule, onLeave, placeholder, style } = props;
  const { onChange, onMark, canEdit } = useRowForm();
  const { name, displayType } = input;
  const kind = kindOf(input);
  const values = row as object as Record<string, unknown>;
  const { mark = `${displayType}Error` } = props;
  return (
    <NumberField
      name={displayType}
      value={values[displayType] as number | null}
      onChange={(value) => onChange(row, { [displayType]: value })}
      keepZero={rule?.mayBeZero}
      rule={rule}
      onLeave={(value, refused) => {
        if (rule && refused !== (values[mark] === 1)) onMark(row, { [mark]: refused ? 1 : 0 });
        onLeave?.(value);
      }}
      isWrong={values[mark] === 1}
      placeholder={placeholder ?? input.placeholder ?? kind.placeholder}
      label={phrase`${name} ${row.productName}`}
      editable={canEdit(row)}
      index={index}
      style={style}
    />
  );
}
