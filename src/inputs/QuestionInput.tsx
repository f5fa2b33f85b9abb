import type { ReactNode } from 'react';
import { ChoiceInput } from './ChoiceInput';
import { DateInput } from './DateInput';
import { Labelled } from './Labelled';
import { PhotosInput } from './PhotosInput';
import { PickInput } from './PickInput';
import type { Question } from './question';
import { TypedInput } from './TypedInput';
import { YesNoInput } from './YesNoInput';

interface Props<Change> {
  question: Question<Change>;
  isOpen: boolean;
  /** Gets what the answer changes. */
  onChange: (change: Change) => void;
}

/** The input for a question of any kind. A failed check leads the user to it by its key. */
export function QuestionInput<Change>({ question, isOpen, onChange }: Props<Change>) {
  const { key, label, isRequired } = question;
  const answer = <Answer,>(write: (answer: Answer) => Change) => ({
    isOpen,
    onAnswer: (answer: Answer) => onChange(write(answer)),
  });
  const labelled = (given: string | number | boolean | null | undefined, input: ReactNode) => (
    <Labelled name={String(key)} answer={given} label={label} isRequired={isRequired}>
      {input}
    </Labelled>
  );
  switch (question.kind) {
    case 'text':
    case 'number':
      return <TypedInput question={question} {...answer(question.write)} />;
    case 'choice':
    case 'choices':
      return <ChoiceInput question={question} {...answer(question.write)} />;
    case 'pick':
      return labelled(question.value, <PickInput question={question} {...answer(question.write)} />);
    case 'yesNo':
      return labelled(question.value, <YesNoInput value={question.value} {...answer(question.write)} />);
    case 'date':
      return labelled(question.value, <DateInput question={question} {...answer(question.write)} />);
    case 'photos':
      return labelled(question.value.length, <PhotosInput question={question} isOpen={isOpen} />);
  }
}
