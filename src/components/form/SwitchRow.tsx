import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';
import { Toggle } from './Toggle';

interface Props {
  icon: string;
  title: string;
  on: boolean;
  onTurn: (on: boolean) => void;
}

/** A row with a switch, which a press anywhere on the row turns. */
export function SwitchRow({ icon, title, on, onTurn }: Props) {
  const colors = useColors();
  return (
    <Press role="switch" aria-checked={on} aria-label={title} onPress={() => onTurn(!on)} style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} size={18} color={colors.accent} />
      </View>
      <AppText style={{ flex: 1 }}>{title}</AppText>
      <View pointerEvents="none" aria-hidden>
        <Toggle on={on} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  icon: { width: 28, alignItems: 'center' },
});
