import { useState } from 'react';
import { useUnsaved } from '@/core/view/unsaved';
import type { AuditQuestion } from './questions';
import { type Answers, answersByRows } from './questions';
import type { AuditRow } from './rows';

/**
 * The answers to the questions of a programme. Until the send only the screen has them. When the answers that follow
 * from the rows change, they replace the user's, and one that no longer follows from them is open again.
 */
export function useAnswers(questions: readonly AuditQuestion[], rows: readonly AuditRow[], isSteered: boolean) {
  const said = answersByRows(questions, rows, isSteered);
  const [state, setState] = useState(() => {
    const none = questions.map((): boolean | null => null);
    return { answers: none, said: none };
  });
  if (said.some((given, index) => given !== state.said[index])) {
    const next = (answer: boolean | null, index: number) =>
      said[index] ?? (isSteered && answer === state.said[index] ? null : answer);
    setState({ said, answers: state.answers.map(next) });
  }
  useUnsaved(state.answers.some((given, index) => given !== said[index]));
  const answer = (index: number, given: boolean) =>
    setState((now) => ({ ...now, answers: now.answers.with(index, given) }));
  return [state.answers as Answers, answer] as const;
}
