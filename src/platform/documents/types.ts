export interface PickedPdf {
  name: string;
  /** A temporary address. */
  uri: string;
  /** Bytes, where the phone tells them. */
  size?: number;
}

export interface Documents {
  /** Lets the user choose a PDF of his; answers nothing when he cancels. */
  pickPdf(): Promise<PickedPdf | null>;
}
