import { listIn } from '@/core/format/read';

/** What a message asks of its reader. */
export interface InAppAction {
  /** "FeedBack" is a text field, "SkipButton" closes; any other is a button that reports the message read. */
  name: string;
  label: string;
  /** The least length of a feedback. */
  noteLength?: number;
  /** Seconds until the button can be pressed. */
  timer?: number;
}

export const actionsOf = (config: string | null | undefined) => listIn<InAppAction>(config) ?? [];

export const isField = ({ name }: InAppAction) => name === 'FeedBack';

/** Why the feedback can't be sent yet. */
export function feedbackFault(actions: readonly InAppAction[], feedback: string): string | undefined {
  const { label, noteLength = 0 } = actions.find(isField) ?? { label: '' };
  if (feedback.length >= noteLength) return undefined;
  return `Vui lòng nhập ${label} tối thiểu ${noteLength} kí tự (${feedback.length}/${noteLength})`;
}
