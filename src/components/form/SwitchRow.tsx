import { StyleSheet, Switch, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { device } from '@/platform/device';
import { space } from '@/Themes/tokens';

interface Props {
  icon: string;
  title: string;
  on: boolean;
  onTurn: (on: boolean) => void;
}

/** The whole row turns its switch. */
export function SwitchRow({ icon, title, on, onTurn }: Props) {
  const colors = useColors();
  return (
    <Press role="switch" aria-checked={on} aria-label={title} onPress={() => onTurn(!on)} style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} size={18} color={colors.accent} />
      </View>
      <AppText style={{ flex: 1 }}>{title}</AppText>
      <View pointerEvents="none" aria-hidden>
        <Switch
          value={on}
          trackColor={{ true: colors.success, false: colors.grey }}
          thumbColor={colors.white}
          // A browser asks for the other thumb by a name of its own.
          {...{ activeThumbColor: colors.white }}
          style={device.os === 'ios' && { transform: [{ scale: 0.9 }] }}
        />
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
