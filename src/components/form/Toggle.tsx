import { Switch } from 'react-native';
import { useColors } from '@/core/state/store';
import { labelOf } from '@/core/view/label';
import { device } from '@/platform/device';

interface Props {
  /** For screen readers. Not needed in a row with a label of its own, such as `SwitchRow`. */
  label?: string;
  on: boolean;
  disabled?: boolean;
  onTurn?: (on: boolean) => void;
}

/** A switch that looks the same on every phone. */
export function Toggle({ label, on, disabled, onTurn }: Props) {
  const colors = useColors();
  return (
    <Switch
      aria-label={labelOf(label)}
      value={on}
      disabled={disabled}
      onValueChange={onTurn}
      trackColor={{ true: colors.success, false: colors.grey }}
      thumbColor={colors.white}
      // In a browser, the thumb of a switch that is on takes its colour from this property.
      {...{ activeThumbColor: colors.white }}
      style={[device.os === 'ios' && { transform: [{ scale: 0.9 }] }, disabled && { opacity: 0.5 }]}
    />
  );
}
