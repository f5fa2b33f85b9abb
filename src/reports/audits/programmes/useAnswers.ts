import { useState } from 'react';
import { useUnsaved } from '@/core/view/unsaved';
import { type Answers, type AuditQuestion, answersByRows, HAS_CHANGED } from './questions';
import type { AuditRow } from './rows';

/**
 * The answers to the questions of a programme. Until the send only the screen has them. When the answers that follow
 * from the rows change, they replace the user's. `HAS_CHANGED` is open again when it no longer follows from them.
 */
export function useAnswers(questions: readonly AuditQuestion[], rows: readonly AuditRow[], isSteered: boolean) {
  const said = answersByRows(questions, rows, isSteered);
  const [state, setState] = useState(() => {
    const none = questions.map((): boolean | null => null);
    return { answers: none, said: none };
  });
  if (said.some((given, index) => given !== state.said[index])) {
    const next = (answer: boolean | null, index: number) => {
      const mayEnd = isSteered && questions[index]?.id === HAS_CHANGED;
      return said[index] ?? (mayEnd && answer === state.said[index] ? null : answer);
    };
    setState({ said, answers: state.answers.map(next) });
  }
  useUnsaved(state.answers.some((given, index) => given !== said[index]));
  const answer = (index: number, given: boolean) =>
    setState((now) => ({ ...now, answers: now.answers.with(index, given) }));
  return [state.answers as Answers, answer] as const;
}
