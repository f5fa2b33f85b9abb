import type { KeyboardTypeOptions } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { formatNumber } from '@/core/format/numbers';
import type { InputKey } from '../model/modes';

interface Props {
  titleName?: string;
  /** Of the Font Awesome 5 set. */
  iconName?: string;
  isRequire?: boolean;
  /** Which value it is; comes back with every change. */
  typeFilter: InputKey;
  itemValue?: string | number | null;
  placeholder?: string;
  onChangeText: (text: string, type: InputKey) => void;
  keyboardType?: KeyboardTypeOptions;
  editable?: boolean;
  /** The most that can be typed; a bound that is missing or 0 is none. */
  maxValue?: number;
  /** Adds a button that does something with what was typed. */
  onActionRight?: (type: InputKey, text: string) => void;
  iconRightName?: string;
}

/** The text, or the bound when a greater number was typed. */
export function bounded(text: string, maxValue = 0): string {
  const isAbove = maxValue > 0 && text !== '' && Number(text.replaceAll(',', '')) > maxValue;
  return isAbove ? formatNumber(maxValue, ',') : text;
}

/** A value of a trip: a cost, a count, a note. The caller reads and keeps it. */
export const ItemInput = ({
  titleName,
  iconName,
  isRequire,
  typeFilter,
  itemValue = '',
  placeholder,
  onChangeText,
  keyboardType,
  editable = true,
  maxValue,
  onActionRight,
  iconRightName = 'search',
}: Props) => (
  <FormGroup
    title={titleName}
    iconName={iconName}
    isRequire={isRequire}
    name={typeFilter}
    value={itemValue ?? ''}
    placeholder={placeholder}
    keyboardType={keyboardType}
    editable={editable}
    // A long hint is read whole.
    multiline={keyboardType === undefined || (placeholder ?? '').length > 32}
    selectTextOnFocus
    useClearAndroid={false}
    iconRight={onActionRight && iconRightName}
    rightFunc={onActionRight && (() => onActionRight(typeFilter, String(itemValue ?? '')))}
    handleChangeForm={(text) => onChangeText(bounded(text, maxValue), typeFilter)}
  />
);
