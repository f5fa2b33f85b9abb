import { type RadioAnswer, RadioAnswers } from './RadioAnswers';

const answers: RadioAnswer<boolean>[] = [
  { answer: true, name: 'Có', color: 'success' },
  { answer: false, name: 'Không', color: 'danger' },
];

interface Props {
  /** Null until there is an answer. */
  value: boolean | null;
  isOpen: boolean;
  onAnswer: (answer: boolean) => void;
}

export const YesNoInput = (props: Props) => <RadioAnswers answers={answers} {...props} />;
