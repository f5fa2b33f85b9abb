import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';

interface Props {
  icon: string;
  text: string;
  onPress: () => void;
}

export function DrawerRow({ icon, text, onPress }: Props) {
  const { accent, surface } = useColors();
  return (
    <Press onPress={onPress} style={[styles.row, { borderColor: surface }]}>
      <Icon name={icon} type="material" size={22} color={accent} />
      <AppText style={{ flex: 1 }}>{text}</AppText>
    </Press>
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
