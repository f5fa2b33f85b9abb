import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';

interface Props {
  isChosen: boolean;
  onPress: () => void;
}

/** Chooses the photo on which it lies. */
export function ChooseButton({ isChosen, onPress }: Props) {
  const { primary, white } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <Press
      role="checkbox"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.button,
        { marginBottom: bottom + space.xl, borderColor: white },
        isChosen && { backgroundColor: primary, borderColor: primary },
      ]}
    >
      <Icon
        type="material-community"
        name={isChosen ? 'check-circle' : 'checkbox-blank-circle-outline'}
        size={22}
        color={white}
      />
      <AppText style={{ color: white, fontWeight: '600' }}>Chọn</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.xl,
    borderRadius: radius.round,
    borderWidth: 1,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
