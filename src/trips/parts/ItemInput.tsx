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
  /** The name of a Font Awesome 5 icon. */
  iconName?: string;
  isRequire?: boolean;
  /** The name of the value, which `onChangeText` gets with each change. */
  typeFilter: InputKey;
  itemValue?: string | number | null;
  /** A line under the title. */
  placeholder?: string;
  /** Why the last entry was refused. It replaces the placeholder. */
  warning?: string | false;
  onChangeText: (text: string, type: InputKey) => void;
  keyboardType?: KeyboardTypeOptions;
  editable?: boolean;
  /** The largest number that can be typed. 0 means no limit. */
  maxValue?: number;
  /** Adds a button that calls this with the text. The keyboard's own button then does the same. */
  onActionRight?: (type: InputKey, text: string) => void;
  iconRightName?: string;
  /** Shown above the field. */
  children?: ReactNode;
}

/** Returns the text, or the bound if the text is a greater number. */
export function bounded(text: string, maxValue = 0): string {
  const isAbove = maxValue > 0 && Number(typedNumber(text)) > maxValue;
  return isAbove ? formatNumber(maxValue, ',') : text;
}

/** The field for a value of a trip, such as a cost, a count or a note. */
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
