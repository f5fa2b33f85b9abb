import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space } from '@/Themes/tokens';
import { backspace } from './keys';

interface Props {
  /** Called with a digit or with `backspace`. */
  onSelectNum: (key: string) => void;
  disableKeyboard: boolean;
}

const lines = ['123', '456', '789', ` 0${backspace}`].map((line) => [...line]);

/** Number keys that replace the phone's keyboard. */
export function KeyboardInput({ onSelectNum, disableKeyboard }: Props) {
  const { surface, accent } = useColors();
  return (
    <View style={[styles.keys, disableKeyboard && { opacity: 0.5 }]}>
      {lines.map((line) => (
        <View key={line[1]} style={styles.line}>
          {line.map((key) =>
            key === ' ' ? (
              <View key={key} style={styles.key} />
            ) : (
              <Press
                key={key}
                aria-label={key === backspace ? 'Xoá số cuối' : key}
                disabled={disableKeyboard}
                onPress={() => onSelectNum(key)}
                style={[styles.key, key !== backspace && { backgroundColor: surface }]}
              >
                {key === backspace ? (
                  <Icon name="backspace" size={24} color={accent} />
                ) : (
                  <AppText style={styles.digit}>{key}</AppText>
                )}
              </Press>
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  keys: { alignSelf: 'center', gap: space.m },
  line: { flexDirection: 'row', gap: space.l },
  key: { width: 80, height: 50, borderRadius: radius.m, alignItems: 'center', justifyContent: 'center' },
  digit: { fontSize: 24, fontWeight: '600' },
});
