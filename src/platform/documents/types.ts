export interface PickedPdf {
  name: string;
  /** A temporary address. */
  uri: string;
  /** Bytes, where the phone tells them. */
  size?: number;
}

export interface Documents {
  /** Lets the user choose a PDF. Returns null when they cancel. */
  pickPdf(): Promise<PickedPdf | null>;
  /** Like `pickPdf`, but for any number of files. Returns an empty list when the user cancels. */
  pickPdfs(): Promise<PickedPdf[]>;
}
