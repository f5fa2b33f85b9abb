import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { labelOf } from '@/core/view/label';
import { type RadioAnswer, RadioAnswers } from '@/inputs/RadioAnswers';
import { space } from '@/Themes/tokens';
import { type AnswerProps, Checklist } from './Checklist';

/** Which advertising materials a store has. */
export const POSMLumoraReport = ({ navigation }: ScreenProps) => (
  <Checklist navigation={navigation} typeReport="POSM" Answer={YesOrNo} hasNoToAll />
);

const answers: RadioAnswer<number>[] = [
  { answer: 1, name: 'Có', color: 'success' },
  { answer: 0, name: 'Không', color: 'danger' },
];

const YesOrNo = ({ item, title, isOpen, onAnswer }: AnswerProps) => (
  <View role="group" aria-label={labelOf(item.ItemName)} style={styles.line}>
    <AppText style={styles.name}>{title}</AppText>
    <RadioAnswers
      answers={answers}
      value={item.itemValue}
      isOpen={isOpen}
      // Pressing the same answer again takes it back.
      onAnswer={(answer) => onAnswer({ itemValue: answer === item.itemValue ? null : answer })}
    />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1 },
});
