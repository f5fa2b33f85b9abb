import type { ReactNode } from 'react';
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { FormGroup } from '@/components/form/FormGroup';
import { typedNumber } from '@/components/number/rules';
import { formatNumber } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import type { InputKey } from '../model/modes';

interface Props {
  titleName?: string;
  /** Of the Font Awesome 5 set. */
  iconName?: string;
  isRequire?: boolean;
  /** Which value it is; comes back with every change. */
  typeFilter: InputKey;
  itemValue?: string | number | null;
  /** A line under the title. */
  placeholder?: string;
  /** Why the last entry was not taken, in place of that line. */
  warning?: string | false;
  onChangeText: (text: string, type: InputKey) => void;
  keyboardType?: KeyboardTypeOptions;
  editable?: boolean;
  /** The most that can be typed; a bound that is missing or 0 is none. */
  maxValue?: number;
  /** Adds a button that does something with what was typed, as the keyboard's own does then. */
  onActionRight?: (type: InputKey, text: string) => void;
  iconRightName?: string;
  /** Stands above the field. */
  children?: ReactNode;
}

/** The text, or the bound when a greater number was typed. */
export function bounded(text: string, maxValue = 0): string {
  const isAbove = maxValue > 0 && Number(typedNumber(text)) > maxValue;
  return isAbove ? formatNumber(maxValue, ',') : text;
}

/** A value of a trip: a cost, a count, a note. The caller reads and keeps it. */
export function ItemInput({
  titleName,
  iconName,
  isRequire,
  typeFilter,
  itemValue = '',
  placeholder,
  warning,
  onChangeText,
  keyboardType,
  editable = true,
  maxValue,
  onActionRight,
  iconRightName = 'search',
  children,
}: Props) {
  const colors = useColors();
  const act = onActionRight && (() => onActionRight(typeFilter, String(itemValue ?? '')));
  return (
    <View style={styles.row}>
      <FieldHead title={titleName} icon={iconName} isRequire={isRequire} hint={warning ? null : placeholder} />
      {!!warning && (
        <AppText role="alert" style={[styles.warning, { color: readable(colors.danger, colors.backgroundContent) }]}>
          {warning}
        </AppText>
      )}
      {children}
      <FormGroup
        label={titleName}
        name={typeFilter}
        value={itemValue ?? ''}
        keyboardType={keyboardType}
        editable={editable}
        multiline={keyboardType === undefined}
        selectTextOnFocus
        useClearAndroid={false}
        iconRight={onActionRight && iconRightName}
        rightFunc={act}
        onSubmitEditing={act}
        handleChangeForm={(text) => onChangeText(bounded(text, maxValue), typeFilter)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.xs },
  warning: { fontSize: font.small, fontStyle: 'italic' },
});
