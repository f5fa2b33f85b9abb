import { useState } from 'react';
import { useUnsaved } from '@/core/view/unsaved';
import type { AuditQuestion } from './questions';
import { type Answers, answersByRows } from './questions';
import type { AuditRow } from './rows';

/** The answers to the questions of a programme. They wait on the screen; what the rows say anew goes before them. */
export function useAnswers(questions: readonly AuditQuestion[], rows: readonly AuditRow[], isSteered: boolean) {
  const said = answersByRows(questions, rows, isSteered);
  const [state, setState] = useState({ answers: questions.map((): boolean | null => null), seen: '' });
  const seen = JSON.stringify(said);
  if (seen !== state.seen) setState({ seen, answers: state.answers.map((answer, place) => said[place] ?? answer) });
  useUnsaved(state.answers.some((given, place) => given !== said[place]));
  const answer = (place: number, given: boolean) =>
    setState((now) => ({ ...now, answers: now.answers.with(place, given) }));
  return [state.answers as Answers, answer] as const;
}
