import { StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/form/RadioButton';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';

export interface RadioAnswer<Answer> {
  answer: Answer;
  name: string;
  color: 'success' | 'danger' | 'warning';
}

interface Props<Answer> {
  answers: readonly RadioAnswer<Answer>[];
  value: unknown;
  isOpen: boolean;
  onAnswer: (answer: Answer) => void;
}

/** Radio buttons for a few answers, side by side where there is room. */
export function RadioAnswers<Answer>({ answers, value, isOpen, onAnswer }: Props<Answer>) {
  const colors = useColors();
  return (
    <View role="radiogroup" style={styles.answers}>
      {answers.map(({ answer, name, color }) => {
        const isChosen = value === answer;
        const ink = isChosen ? readable(colors[color], colors.light) : colors.dark;
        return (
          <Press
            key={name}
            role="radio"
            aria-checked={isChosen}
            disabled={!isOpen}
            onPress={() => onAnswer(answer)}
            style={styles.answer}
          >
            <RadioButton selected={isChosen} style={{ borderColor: ink }} styleSelect={{ backgroundColor: ink }} />
            <AppText style={[styles.name, { color: ink }]}>{name}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
  answer: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexShrink: 1 },
});
