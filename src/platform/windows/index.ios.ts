// An iPhone presents one window at a time; one that is asked for meanwhile it never shows, not even later.
import type { Turn, Windows } from './types';

/** The first one is in front. */
const turns: Turn[] = [];

/** Milliseconds in which a window has closed that does not tell so, as one whose screen has gone. */
const closing = 1000;

export const waitForTurn: Windows['waitForTurn'] = (turn) => {
  turns.push(turn);
  if (turns[0] === turn) turn.begin();
};

export const windowClosed: Windows['windowClosed'] = (turn) => {
  const place = turns.indexOf(turn);
  if (place < 0) return;
  turns.splice(place, 1);
  if (place === 0) turns[0]?.begin();
};

export const windowCloses: Windows['windowCloses'] = (turn) => {
  if (turns[0] === turn) setTimeout(() => windowClosed(turn), closing);
  else windowClosed(turn);
};

/** The turn of the latest window of the system's own. */
let systems: Turn | undefined;

export const inFront: Windows['inFront'] = (work) => {
  const turn = { begin: () => undefined };
  // The earlier one has gone, though the system may never tell: two are not shown.
  const place = systems ? turns.indexOf(systems) : -1;
  if (place < 0) waitForTurn(turn);
  else turns[place] = turn;
  systems = turn;
  return work.finally(() => windowCloses(turn));
};
