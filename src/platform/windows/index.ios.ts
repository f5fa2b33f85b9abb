// An iPhone shows one modal window at a time. A second one that is opened meanwhile never appears, not even later.
import type { Turn, Windows } from './types';

/** The window of the first turn is in front, the others wait. */
const turns: Turn[] = [];

/** Milliseconds after which a window counts as closed if it does not report that, such as one whose screen is gone. */
const closing = 1000;

export const waitForTurn: Windows['waitForTurn'] = (turn) => {
  turns.push(turn);
  if (turns[0] === turn) turn.begin();
};

export const windowClosed: Windows['windowClosed'] = (turn) => {
  const index = turns.indexOf(turn);
  if (index < 0) return;
  turns.splice(index, 1);
  if (index === 0) turns[0]?.begin();
};

export const windowCloses: Windows['windowCloses'] = (turn) => {
  if (turns[0] === turn) setTimeout(() => windowClosed(turn), closing);
  else windowClosed(turn);
};

/** The turn of the latest system window. */
let systems: Turn | undefined;

export const inFront: Windows['inFront'] = (work) => {
  const turn = { begin: () => undefined };
  // The earlier system window is gone, even if the system never reports that: it shows only one.
  const index = systems ? turns.indexOf(systems) : -1;
  if (index < 0) waitForTurn(turn);
  else turns[index] = turn;
  systems = turn;
  return work.finally(() => windowCloses(turn));
};
