import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { space } from '@/Themes/tokens';

interface Props {
  title?: string | null;
  iconName?: string | null;
  onPress?: () => unknown;
  isClose?: boolean;
  handlerClose?: () => unknown;
}

/** An action, and before it the way to let it be. */
export function PressItem({ title, iconName, onPress, isClose, handlerClose }: Props) {
  return (
    <View style={styles.row}>
      {isClose && !!title && (
        <>
          <Part iconName="close-circle" title="Đóng" onPress={handlerClose} />
          <Divider />
        </>
      )}
      <Part iconName={iconName || 'send'} title={title} onPress={onPress} />
    </View>
  );
}

const Divider = () => <View style={[styles.divider, { backgroundColor: filled(useColors().primary).letters }]} />;

interface PartProps {
  iconName: string;
  title?: string | null;
  onPress?: () => unknown;
}

function Part({ iconName, title, onPress }: PartProps) {
  const { letters } = filled(useColors().primary);
  return (
    <Pressable
      role="button"
      aria-label={title || iconLabel(iconName)}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.part, !!title && styles.wide, pressed && { opacity: 0.6 }]}
    >
      <Icon name={iconName} type="ionicon" size={18} color={letters} />
      {!!title && <AppText style={[styles.title, { color: letters }]}>{title}</AppText>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row' },
  part: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
  wide: { paddingHorizontal: space.l },
  title: { fontSize: 14, fontWeight: '700' },
  divider: { width: 1, opacity: 0.4 },
});
