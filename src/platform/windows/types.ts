/** Somebody's turn to show a modal window. */
export interface Turn {
  /** Now. */
  begin: () => void;
}

export interface Windows {
  /** Begins the turn as soon as no other window is in front. */
  waitForTurn(turn: Turn): void;
  /** The window closes, or is not wanted any more. */
  windowCloses(turn: Turn): void;
  /** It has closed, which ends the turn at once. */
  windowClosed(turn: Turn): void;
  /**
   * For a window of the system's own, such as its camera: no other one opens until the work has ended, or the next
   * window of the system's is there.
   */
  inFront<Result>(work: Promise<Result>): Promise<Result>;
}
