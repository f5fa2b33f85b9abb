import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius } from '@/Themes/tokens';

interface Props {
  icon: string;
  label: string;
  onPress: () => unknown;
}

/** A way to sign in, shown as an icon. */
export function RoundButton({ icon, label, onPress }: Props) {
  const { accent, surface } = useColors();
  return (
    <Press aria-label={label} onPress={onPress} style={[styles.disc, { backgroundColor: surface }]}>
      <Icon name={icon} type="ionicon" size={28} color={accent} />
    </Press>
  );
}

const styles = StyleSheet.create({
  disc: { width: 52, height: 52, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
});
