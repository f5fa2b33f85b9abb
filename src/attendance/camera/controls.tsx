import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Press } from '@/core/view/Press';

type Flash = 'auto' | 'on' | 'off';

export const flashAfter: Record<Flash, Flash> = { auto: 'on', on: 'off', off: 'auto' };

const looks: Record<Flash, [icon: string, color: string, label: string]> = {
  auto: ['flash-auto', 'orange', 'Đèn flash tự động'],
  on: ['flash-on', '#2AF0F3', 'Đèn flash bật'],
  off: ['flash-off', '#7F7F7F', 'Đèn flash tắt'],
};

/** Shows the mode that is on. */
export function FlashButton({ mode, onPress }: { mode: Flash; onPress: () => void }) {
  const [icon, color, label] = looks[mode];
  return <RoundButton icon={icon} color={color} label={label} onPress={onPress} />;
}

interface Props {
  icon: string;
  color?: string;
  label: string;
  onPress: () => void;
}

export const RoundButton = ({ icon, color = '#fff', label, onPress }: Props) => (
  <Press aria-label={label} onPress={onPress} style={styles.button}>
    <Icon type="material" name={icon} size={26} color={color} />
  </Press>
);

const styles = StyleSheet.create({
  button: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.14)',
  },
});
