import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { ChoiceInput } from './ChoiceInput';
import { DateInput } from './DateInput';
import { PhotosInput } from './PhotosInput';
import { PickInput } from './PickInput';
import type { Asked, Question } from './question';
import { TypedInput } from './TypedInput';
import { YesNoInput } from './YesNoInput';

interface Props<Change> {
  question: Question<Change>;
  isOpen: boolean;
  /** Gets what the answer changes. */
  onChange: (change: Change) => void;
}

/** A question with its answer, whatever it asks for. */
export function QuestionInput<Change>({ question, isOpen, onChange }: Props<Change>) {
  const answer = <Answer,>(write: (answer: Answer) => Change) => ({
    isOpen,
    onAnswer: (answer: Answer) => onChange(write(answer)),
  });
  switch (question.kind) {
    case 'text':
    case 'number':
      return <TypedInput question={question} {...answer(question.write)} />;
    case 'choice':
    case 'choices':
      return <ChoiceInput question={question} {...answer(question.write)} />;
    case 'pick':
      return (
        <Labelled question={question}>
          <PickInput question={question} {...answer(question.write)} />
        </Labelled>
      );
    case 'yesNo':
      return (
        <Labelled question={question}>
          <YesNoInput value={question.value} {...answer(question.write)} />
        </Labelled>
      );
    case 'date':
      return (
        <Labelled question={question}>
          <DateInput question={question} {...answer(question.write)} />
        </Labelled>
      );
    case 'photos':
      return (
        <Labelled question={question}>
          <PhotosInput question={question} isOpen={isOpen} />
        </Labelled>
      );
  }
}

/** For the inputs that have no title of their own. */
function Labelled({ question: { label, isRequired }, children }: { question: Asked; children: ReactNode }) {
  const { red } = useColors();
  return (
    <View role="group" aria-label={label ?? undefined} style={styles.question}>
      {!!label && (
        <AppText style={styles.label}>
          {label}
          {isRequired && <AppText style={{ color: red }}> *</AppText>}
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: space.s },
  label: { fontSize: font.small, fontWeight: '700' },
});
