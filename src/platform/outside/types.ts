export interface Mail {
  to: string[];
  cc?: string[];
  subject: string;
  /** HTML. */
  body: string;
  /** Paths of the application's own files. */
  attachments?: string[];
}

export interface ShareOptions {
  title?: string;
  message?: string;
  /** A path of the application's own files, a file or data address, or a web link. */
  url?: string;
  urls?: string[];
  type?: string;
}
