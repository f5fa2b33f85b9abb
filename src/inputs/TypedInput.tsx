import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import type { InputProps } from './question';

/** A text, or a number with the keyboard for it. */
export function TypedInput({ question, isOpen, onAnswer }: InputProps<'text' | 'number', string>) {
  const { kind, label, isRequired, value, placeholder = 'Nhập câu trả lời...', isLong, isNarrow, maxLength } = question;
  const { surface } = useColors();
  return (
    <FormGroup
      name={String(question.key)}
      title={label}
      isRequire={isRequired}
      value={value ?? ''}
      placeholder={placeholder}
      editable={isOpen}
      multiline={isLong}
      numberOfLines={isLong ? 3 : undefined}
      maxLength={maxLength}
      containerStyle={question.isMuted && { backgroundColor: surface }}
      isWarning
      titleWarning={question.fault}
      keyboardType={question.keyboard ?? (kind === 'number' ? 'numeric' : 'default')}
      inputStyle={[kind === 'number' && { textAlign: 'right' }, isNarrow && styles.narrow]}
      titleStyle={isNarrow && styles.narrowTitle}
      useClearAndroid={!isNarrow}
      handleChangeForm={onAnswer}
    />
  );
}

const styles = StyleSheet.create({
  narrow: { fontSize: 12, paddingHorizontal: space.s },
  narrowTitle: { lineHeight: 18, paddingHorizontal: space.s },
});
