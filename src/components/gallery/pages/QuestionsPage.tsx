import { useState } from 'react';
import { Questions } from '@/inputs/Questions';
import type { Question } from '@/inputs/question';
import { Example, Examples } from '../Examples';

interface Answers {
  name?: string;
  count?: string;
  crowd?: string;
  isClean?: boolean;
  day?: string;
}

const crowds = ['Vắng khách', 'Đông khách', 'Rất đông'].map((itemName, code) => ({ code, itemName }));

/** The questions that servers ask, by the kind of their answer. */
export function QuestionsPage() {
  const [answers, setAnswers] = useState<Answers>({});
  const questions: Question<Answers>[] = [
    { key: 'name', kind: 'text', label: 'Người phụ trách', value: answers.name, write: (name) => ({ name }) },
    { key: 'count', kind: 'number', label: 'Số kệ', value: answers.count, write: (count) => ({ count }) },
    {
      key: 'crowd',
      kind: 'choice',
      label: 'Lượng khách',
      choices: crowds,
      value: crowds.filter(({ itemName }) => itemName === answers.crowd),
      write: ({ itemName }) => ({ crowd: String(itemName) }),
    },
    {
      key: 'isClean',
      kind: 'yesNo',
      label: 'Kệ sạch sẽ?',
      value: answers.isClean ?? null,
      write: (isClean) => ({ isClean }),
    },
    { key: 'day', kind: 'date', label: 'Ngày lắp', value: answers.day, write: (day) => ({ day }) },
  ];
  const change = (answer: Answers) => setAnswers((known) => ({ ...known, ...answer }));
  return (
    <Examples>
      <Example title="Open">
        <Questions questions={questions} isOpen onChange={change} />
      </Example>
      <Example title="Sent">
        <Questions questions={questions} isOpen={false} onChange={change} />
      </Example>
    </Examples>
  );
}
