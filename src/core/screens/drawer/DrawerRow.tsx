import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

interface Props {
  icon: string;
  text: string;
  onPress: () => void;
}

export function DrawerRow({ icon, text, onPress }: Props) {
  const { accent, surface } = useColors();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, { borderColor: surface }, pressed && { backgroundColor: surface }]}
    >
      <Icon name={icon} type="material" size={22} color={accent} />
      <AppText style={{ flex: 1 }}>{text}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    paddingHorizontal: space.l,
    borderBottomWidth: 1,
  },
});
