import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';

interface Props {
  /** How many photos are picked. */
  text: string;
  onEnd: () => void;
  /** Picks all photos or none; without it there is no such button. */
  onAll?: () => void;
  isAll?: boolean;
}

/** Above the photos while the user picks some; it takes the place of the search. */
export function SelectionTop({ text, onEnd, onAll, isAll = false }: Props) {
  const { accent, dark } = useColors();
  return (
    <View style={styles.bar}>
      <Press aria-label="Thôi chọn" onPress={onEnd} style={styles.button}>
        <Icon name="times" size={20} />
      </Press>
      <AppText aria-live="polite" style={styles.text}>
        {text}
      </AppText>
      <View style={styles.button}>
        {onAll && (
          <Press role="checkbox" aria-label="Chọn tất cả" aria-checked={isAll} onPress={onAll} style={styles.button}>
            <Icon name="tasks" size={20} color={isAll ? accent : dark} />
          </Press>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginHorizontal: space.xs },
  button: { width: touch + space.xs, height: touch + space.xs, alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: '600' },
});
