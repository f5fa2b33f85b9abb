import { StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/form/RadioButton';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';

const answers = [
  { answer: true, name: 'Có', color: 'success' },
  { answer: false, name: 'Không', color: 'danger' },
] as const;

interface Props {
  /** Nothing until there is an answer. */
  value: boolean | null;
  isOpen: boolean;
  onAnswer: (answer: boolean) => void;
}

/** Yes and no, beside one another where there is room. */
export function YesNoInput({ value, isOpen, onAnswer }: Props) {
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
            <AppText style={{ color: ink }}>{name}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
  answer: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
});
