import { Pressable, StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/form/RadioButton';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';
import { Label } from './Label';
import type { InputProps } from './question';

const answers = [
  { answer: true, name: 'Có', color: 'success' },
  { answer: false, name: 'Không', color: 'danger' },
] as const;

/** Yes and no, beside one another where there is room. */
export function YesNoInput({ question, isOpen, onAnswer }: InputProps<'yesNo', boolean>) {
  const { label, isRequired, value } = question;
  const colors = useColors();
  return (
    <View>
      <Label text={label} isRequired={isRequired} />
      <View role="radiogroup" aria-label={label ?? undefined} style={styles.answers}>
        {answers.map(({ answer, name, color }) => {
          const isChosen = value === answer;
          const ink = isChosen ? readable(colors[color], colors.light) : colors.dark;
          return (
            <Pressable
              key={name}
              role="radio"
              aria-checked={isChosen}
              disabled={!isOpen}
              onPress={() => onAnswer(answer)}
              style={({ pressed }) => [styles.answer, pressed && { opacity: 0.5 }]}
            >
              <RadioButton selected={isChosen} style={{ borderColor: ink }} styleSelect={{ backgroundColor: ink }} />
              <AppText style={{ color: ink }}>{name}</AppText>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
  answer: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
});
