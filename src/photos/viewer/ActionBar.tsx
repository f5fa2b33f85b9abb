import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { font, space } from '@/Themes/tokens';

interface Action {
  icon: string;
  title: string;
  disabled?: boolean;
  onPress: () => unknown;
}

interface Props {
  /** What does not apply may be left out by `condition && action`. */
  actions: (Action | false | undefined)[];
  /** The bar covers the lower edge of a picture. */
  onPicture?: boolean;
}

/** Buttons for photos, at the bottom of the window. Only one action runs at a time. */
export function ActionBar({ actions, onPicture = false }: Props) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const [busy, run] = useBusy();
  const ink = onPicture ? colors.white : colors.dark;
  const ground = onPicture ? styles.veil : { backgroundColor: colors.light, borderColor: colors.surface };
  return (
    <View role="toolbar" style={[styles.bar, ground, { paddingBottom: insets.bottom }]}>
      {actions.map(
        (action) =>
          action && (
            <Press
              key={action.title}
              disabled={busy || action.disabled}
              onPress={() => run(async () => action.onPress())}
              style={[styles.button, (busy || action.disabled) && { opacity: 0.4 }]}
            >
              <Icon name={action.icon} size={20} color={ink} />
              <AppText style={[styles.title, { color: ink }]}>{action.title}</AppText>
            </Press>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderColor: 'transparent' },
  veil: { backgroundColor: 'rgba(0,0,0,0.5)' },
  button: { flex: 1, minHeight: 60, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  title: { fontSize: font.tiny },
});
