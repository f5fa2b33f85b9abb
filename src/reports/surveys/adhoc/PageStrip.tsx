import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { space } from '@/Themes/tokens';
import { type OpenForm, visited } from './path';

interface Props {
  form: OpenForm;
  onPage: (questionId: number) => void;
}

/** The visited pages. If there are more than four, only the first three and the last are shown. */
export function PageStrip({ form, onPage }: Props) {
  const pages = visited(form);
  const currentIndex = pages.findIndex(({ questionId }) => questionId === form.current);
  const isShort = pages.length <= 4;
  const isBetween = !isShort && currentIndex >= 3 && currentIndex < pages.length - 1;
  const shown = isShort ? pages : [...pages.slice(0, 3), ...pages.slice(-1)];
  return (
    <View style={styles.strip}>
      {shown.map(({ questionId }, index) => (
        <View key={questionId} style={styles.strip}>
          {!isShort && index === 3 && <Bubble text="..." isCurrent={isBetween} />}
          <Press
            aria-label={`Trang ${(form.pages[questionId] ?? 0) + 1}`}
            hitSlop={space.s}
            onPress={() => onPage(questionId)}
          >
            <Bubble text={(form.pages[questionId] ?? 0) + 1} isCurrent={questionId === form.current} />
          </Press>
        </View>
      ))}
    </View>
  );
}

function Bubble({ text, isCurrent }: { text: string | number; isCurrent: boolean }) {
  const { light, dark, tomato } = useColors();
  const { fill, ink } = isCurrent ? filled(tomato) : { fill: light, ink: dark };
  return (
    <View style={[styles.bubble, { backgroundColor: fill }]}>
      <AppText style={{ color: ink }}>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'center', gap: space.m },
  bubble: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
});
