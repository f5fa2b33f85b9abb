import { ChoiceInput } from './ChoiceInput';
import { DateInput } from './DateInput';
import { PhotosInput } from './PhotosInput';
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
    case 'yesNo':
      return <YesNoInput question={question} {...answer(question.write)} />;
    case 'date':
      return <DateInput question={question} {...answer(question.write)} />;
    case 'photos':
      return <PhotosInput question={question} isOpen={isOpen} />;
  }
}
