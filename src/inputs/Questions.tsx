import { StyleSheet, View } from 'react-native';
import { space } from '@/Themes/tokens';
import { QuestionInput } from './QuestionInput';
import type { Question } from './question';

interface Props<Change> {
  questions: readonly Question<Change>[];
  isOpen: boolean;
  onChange: (change: Change) => void;
}

/** What belongs together, under one another; of narrow fields three stand side by side. */
export const Questions = <Change,>({ questions, ...rest }: Props<Change>) => (
  <View style={styles.questions}>
    {questions.map((question) => (
      <View
        key={`${question.kind} ${question.key}`}
        style={[styles.question, { width: 'isNarrow' in question && question.isNarrow ? '33.33%' : '100%' }]}
      >
        <QuestionInput question={question} {...rest} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  questions: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs, rowGap: space.m },
  question: { paddingHorizontal: space.xs },
});
