import { useState } from 'react';
import { useUnsaved } from '@/core/view/unsaved';
import type { AuditQuestion } from './questions';
import { type Answers, answersByRows } from './questions';
import type { AuditRow } from './rows';

/**
 * The answers to the questions of a programme. Until the send only the screen has them. When the answers that follow
 * from the rows change, they replace the user's.
 */
export function useAnswers(questions: readonly AuditQuestion[], rows: readonly AuditRow[], isSteered: boolean) {
  const said = answersByRows(questions, rows, isSteered);
  const [state, setState] = useState({ answers: questions.map((): boolean | null => null), seen: '' });
  const seen = JSON.stringify(said);
  if (seen !== state.seen) setState({ seen, answers: state.answers.map((answer, index) => said[index] ?? answer) });
  useUnsaved(state.answers.some((given, index) => given !== said[index]));
  const answer = (index: number, given: boolean) =>
    setState((now) => ({ ...now, answers: now.answers.with(index, given) }));
  return [state.answers as Answers, answer] as const;
}
