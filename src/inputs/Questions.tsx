import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { space } from '@/Themes/tokens';
import { QuestionInput } from './QuestionInput';
import type { Question } from './question';

interface Props<Change> {
  questions: readonly Question<Change>[];
  isOpen: boolean;
  onChange: (change: Change) => void;
}

/**
 * Questions that belong together, one below another. Narrow ones are three in a row, or two if their texts need more
 * room.
 */
export function Questions<Change>({ questions, ...rest }: Props<Change>) {
  const { width, fontScale } = useWindowDimensions();
  const narrow = width / fontScale < 380 ? '50%' : '33.33%';
  return (
    <View style={styles.questions}>
      {questions.map((question) => (
        <View
          key={`${question.kind} ${question.key}`}
          style={[styles.question, { width: 'isNarrow' in question && question.isNarrow ? narrow : '100%' }]}
        >
          <QuestionInput question={question} {...rest} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  questions: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs, rowGap: space.m },
  question: { paddingHorizontal: space.xs },
});
