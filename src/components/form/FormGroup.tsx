import { type Ref, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  Pressable,
  type ReturnKeyTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { RowIndex } from '@/components/list/rowIndex';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { labelOf } from '@/core/view/label';
import { readable } from '@/core/view/readable';
import { device } from '@/platform/device';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';
import { useFaultMark } from './fault';
import { leftOnAndroid } from './leftOnAndroid';
import { selectsText } from './selectsText';

export interface FormGroupProps {
  /** Label line above the text. */
  title?: string | null;
  /** Names the field for screen readers when its title is shown elsewhere. */
  label?: string | null;
  /** A star behind the title. */
  isRequire?: boolean;
  /** The text. While it is undefined or null, the field keeps what is typed, starting with `defaultValue`. */
  value?: string | number | null;
  defaultValue?: string | number | null;
  placeholder?: string;
  placeholderColor?: string;
  /** Without it the field is a grey box that only shows its text. */
  editable?: boolean;
  isSecure?: boolean;
  multiline?: boolean;
  numberOfLines?: number;
  maxLength?: number;
  /** The column that is entered here. If a check refuses it, the user is taken to this field. */
  name?: string;
  /** Shows `titleWarning` under the text. */
  isWarning?: boolean;
  titleWarning?: string | null;

  iconName?: string;
  iconFunc?: () => void;
  iconColor?: string;
  iconRight?: string;
  rightFunc?: () => void;
  disabledRightFunc?: boolean;
  iconSizeRight?: number;
  iconColorRight?: string;
  /** Icon set of both icons. */
  iconType?: string;

  keyboardType?: KeyboardTypeOptions;
  /** What the phone may fill in, such as a user name. Default: nothing. */
  autoComplete?: TextInputProps['autoComplete'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  returnKeyType?: ReturnKeyTypeOptions;
  /** False keeps the keyboard open after its submit key. */
  blurOnSubmit?: boolean;
  selectTextOnFocus?: boolean;
  /** False: the Tab key of a keyboard skips the field. */
  isFocusable?: boolean;
  clearButtonMode?: 'never' | 'while-editing' | 'unless-editing' | 'always' | '';
  useClearAndroid?: boolean;
  /** Receives the text field, to give it the focus. */
  inputRefFull?: Ref<TextInputInstance>;
  /** Used instead of `inputRefFull` when `index` is set; 0 and '' count as not set. */
  inputRef?: Ref<TextInputInstance>[];
  index?: number | string;

  handleChangeForm?: (text: string) => void;
  onSubmitEditing?: () => void;
  /** Called with the current text when the field loses the focus. */
  onEndEditing?: (text: string) => void;
  onFocus?: () => void;
  /** On Android, called instead of `handleChangeForm` when the clear button is pressed. */
  onClearTextAndroid?: (text: '') => void;

  nonBorder?: boolean;
  noneRadius?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  iconRightStyle?: StyleProp<ViewStyle>;
}

const textOf = (value?: string | number | null) => (value === undefined ? undefined : String(value ?? ''));

export function FormGroup(props: FormGroupProps) {
  const { title, editable = false, multiline, nonBorder, iconColor, inputRef, index } = props;
  const colors = useColors();
  const [focused, setFocused] = useState(false);
  const [own, setOwn] = useState({ value: props.value, text: textOf(props.defaultValue) ?? '' });
  if (!Object.is(own.value, props.value)) setOwn({ value: props.value, text: '' });
  const text = props.value === null ? own.text : textOf(props.value);
  // On a busy phone, the field may be left before it is rendered with its last letter.
  const latest = useRef(textOf(props.defaultValue) ?? '');
  useEffect(() => {
    if (text !== undefined) latest.current = text;
  });
  const box = useRef<ViewInstance>(null);
  const field = useRef<TextInputInstance>(null);
  const outer = inputRef && index ? inputRef[Number(index)] : props.inputRefFull;
  useImperativeHandle(outer, () => field.current as TextInputInstance, []);
  const row = use(RowIndex);
  // When a list reuses a row for another one, nothing may be typed into the wrong row.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clean-up has to run when the row changes
  useEffect(() => () => field.current?.blur(), [row, props.label]);
  const fault = useFaultMark(props.name, box, field);
  const fill = editable || nonBorder ? colors.light : colors.surface;
  const clearable = device.os === 'android' && editable && props.useClearAndroid !== false && text !== '';
  return (
    <View
      ref={box}
      style={[
        styles.box,
        { backgroundColor: fill },
        editable && !nonBorder && [styles.border, { borderColor: focused ? colors.accent : colors.surface }],
        props.noneRadius && { borderRadius: 0 },
        props.containerStyle,
        fault.edge,
      ]}
    >
      {!!title && (
        <AppText style={[styles.title, props.titleStyle]}>
          {title}
          {props.isRequire && <AppText style={{ color: readable(colors.red, fill) }}> *</AppText>}
        </AppText>
      )}
      <View style={[styles.row, multiline && { alignItems: 'flex-start' }]}>
        {!!props.iconName && (
          <FieldIcon
            name={props.iconName}
            type={props.iconType}
            size={15}
            color={iconColor}
            onPress={props.iconFunc}
            style={props.iconStyle}
          />
        )}
        <TextInput
          ref={field}
          aria-label={labelOf(title || props.label || props.placeholder)}
          value={text}
          defaultValue={text === undefined ? (textOf(props.defaultValue) ?? '') : undefined}
          placeholder={labelOf(props.placeholder)}
          placeholderTextColor={props.placeholderColor || colors.hint}
          editable={editable}
          secureTextEntry={props.isSecure}
          multiline={multiline}
          numberOfLines={props.numberOfLines}
          maxLength={props.maxLength}
          maxFontSizeMultiplier={1.3}
          autoCorrect={false}
          autoComplete={props.autoComplete ?? 'off'}
          autoCapitalize={props.autoCapitalize}
          keyboardType={props.keyboardType}
          returnKeyType={props.returnKeyType ?? 'done'}
          blurOnSubmit={props.blurOnSubmit ?? true}
          selectTextOnFocus={props.selectTextOnFocus && selectsText(focused)}
          focusable={props.isFocusable}
          clearButtonMode={props.clearButtonMode || 'while-editing'}
          onChangeText={(next) => {
            latest.current = next;
            fault.end();
            setOwn({ ...own, text: next });
            props.handleChangeForm?.(next);
          }}
          onSubmitEditing={() => props.onSubmitEditing?.()}
          onBlur={() => {
            setFocused(false);
            props.onEndEditing?.(latest.current);
          }}
          onFocus={() => {
            setFocused(true);
            props.onFocus?.();
          }}
          style={[
            styles.input,
            { color: colors.dark },
            !!props.iconName && { paddingLeft: 0 },
            multiline && styles.lines,
            props.inputStyle,
            leftOnAndroid,
          ]}
        />
        {!!props.iconRight && (
          <FieldIcon
            name={props.iconRight}
            type={props.iconType}
            size={props.iconSizeRight ?? 18}
            color={props.iconColorRight}
            disabled={props.disabledRightFunc}
            onPress={props.rightFunc}
            style={props.iconRightStyle}
          />
        )}
        {clearable && (
          <FieldIcon
            name="times"
            label="Xoá chữ"
            size={15}
            color={iconColor}
            onPress={() => {
              setOwn({ ...own, text: '' });
              (props.onClearTextAndroid ?? props.handleChangeForm)?.('');
            }}
          />
        )}
      </View>
      {props.isWarning && !!props.titleWarning && (
        <AppText
          role="alert"
          style={[styles.warning, { color: readable(colors.red, fill) }]}
        >{`* ${props.titleWarning}`}</AppText>
      )}
    </View>
  );
}

interface FieldIconProps {
  name: string;
  type?: string;
  label?: string;
  size: number;
  color?: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

function FieldIcon({ name, type, label = iconLabel(name), size, color, disabled, onPress, style }: FieldIconProps) {
  const icon = <Icon name={name} type={type} size={size} color={color} />;
  if (!onPress) return <View style={[styles.icon, style]}>{icon}</View>;
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.icon, pressed && { opacity: 0.5 }, style]}
    >
      {icon}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: radius.s, overflow: 'hidden' },
  border: { borderWidth: 1, boxShadow: shadow.card },
  title: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.m, paddingTop: space.s },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { minWidth: touch, minHeight: touch, alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: touch,
    paddingHorizontal: space.m,
    fontSize: font.body,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: { paddingVertical: space.m, textAlignVertical: 'top' },
  warning: { fontSize: font.tiny, fontStyle: 'italic', paddingHorizontal: space.m, paddingBottom: space.s },
});
