import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { NumberField } from '@/components/number/NumberField';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { radius, space, touch } from '@/Themes/tokens';
import { less, more, within } from './minutes';

interface Props {
  label: string;
  value: number;
  onChange: (minutes: number) => void;
  editable?: boolean;
  /** The column that the field shows. A check that refuses its value leads the user here. */
  name?: string;
  /** Marks the field as incomplete. */
  isMarked?: boolean;
}

/** Minutes, typed or in steps of five. */
export function MinuteField({ label, value, onChange, editable = true, name, isMarked }: Props) {
  const { light, warning } = useColors();
  const mark = isMarked && { borderColor: readable(warning, light) };
  return (
    <View style={styles.line}>
      <Step icon="minus" label={`Bớt phút: ${label}`} disabled={!editable} onPress={() => onChange(less(value))} />
      <NumberField
        isDecimal
        value={value || null}
        onChange={(typed) => onChange(within(typed ?? 0))}
        name={name}
        placeholder="Phút..."
        label={label}
        editable={editable}
        style={[styles.field, mark]}
      />
      <Step icon="plus" label={`Thêm phút: ${label}`} disabled={!editable} onPress={() => onChange(more(value))} />
      <AppText>phút</AppText>
    </View>
  );
}

interface StepProps {
  icon: string;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Step({ icon, label, disabled, onPress }: StepProps) {
  const { surface, accent } = useColors();
  return (
    <Press
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.step, { backgroundColor: surface }, disabled && { opacity: 0.45 }]}
    >
      <Icon name={icon} size={14} color={accent} />
    </Press>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  field: { width: 88, flexShrink: 1 },
  step: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center', borderRadius: radius.s },
});
