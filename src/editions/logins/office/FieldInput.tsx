import type { ComponentProps, Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { radius, space } from '@/Themes/tokens';

type FieldProps = ComponentProps<typeof FormGroup>;

interface Props
  extends Pick<
    FieldProps,
    | 'defaultValue'
    | 'returnKeyType'
    | 'onSubmitEditing'
    | 'blurOnSubmit'
    | 'inputStyle'
    | 'autoComplete'
    | 'keyboardType'
  > {
  title: string;
  inputRef?: Ref<TextInputInstance>;
  isPassword?: boolean;
  iconNameLeft?: string;
  iconRight?: string;
  iconColorRight?: string;
  onRightIcon?: () => void;
  onChangeText: (text: string) => void;
}

/** A white label above a rounded field without an edge. */
export function FieldInput(props: Props) {
  const {
    title,
    inputRef,
    isPassword = false,
    iconNameLeft,
    onRightIcon,
    iconColorRight,
    onChangeText,
    inputStyle,
    ...field
  } = props;
  const { white, placeholderBody, dark } = useColors();
  const ink = readable(dark, placeholderBody);
  return (
    <View style={styles.field}>
      <AppText style={{ color: white }}>{title}</AppText>
      <FormGroup
        {...field}
        editable
        isFocusable
        nonBorder
        label={title}
        iconName={iconNameLeft}
        iconColor={ink}
        isSecure={isPassword}
        iconSizeRight={15}
        iconColorRight={iconColorRight && readable(iconColorRight, placeholderBody)}
        rightFunc={onRightIcon}
        inputRefFull={inputRef}
        handleChangeForm={onChangeText}
        autoCapitalize="none"
        clearButtonMode="never"
        useClearAndroid={false}
        containerStyle={[styles.box, { backgroundColor: placeholderBody }]}
        inputStyle={[{ color: ink }, inputStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: space.xs }, box: { borderRadius: radius.l * 2 } });
