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
        <Labelled label={question.label} isRequired={question.isRequired}>
          <PickInput question={question} {...answer(question.write)} />
        </Labelled>
      );
    case 'yesNo':
      return (
        <Labelled label={question.label} isRequired={question.isRequired}>
          <YesNoInput value={question.value} {...answer(question.write)} />
        </Labelled>
      );
    case 'date':
      return (
        <Labelled label={question.label} isRequired={question.isRequired}>
          <DateInput question={question} {...answer(question.write)} />
        </Labelled>
      );
    case 'photos':
      return (
        <Labelled label={question.label} isRequired={question.isRequired}>
          <PhotosInput question={question} isOpen={isOpen} />
        </Labelled>
      );
  }
}
