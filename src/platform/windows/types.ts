/** The turn of a modal window to be shown. */
export interface Turn {
  /** Is called when the window may be shown. */
  begin: () => void;
}

export interface Windows {
  /** Begins the turn as soon as no other window is in front. */
  waitForTurn(turn: Turn): void;
  /** Call this when the window starts to close, or is no longer wanted. */
  windowCloses(turn: Turn): void;
  /** Call this when the window has closed. It ends the turn at once. */
  windowClosed(turn: Turn): void;
  /**
   * Lets other windows wait while a system window, such as the camera, is open: until `work` has ended, or until
   * another system window opens.
   */
  inFront<Result>(work: Promise<Result>): Promise<Result>;
}
