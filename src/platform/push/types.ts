/** The server's texts beside a push message. */
export interface PushData {
  type?: string;
  messengerId?: string;
  shopId?: string;
  reportId?: string;
  hyperLinks?: string;
  [key: string]: string | undefined;
}

export interface PushMessage {
  notification?: { title?: string; body?: string };
  /** Milliseconds since 1970. */
  sentTime?: number;
  data?: PushData;
}

export interface PushHandlers {
  /** Once, after registration: the message whose tap started the application, or nothing. */
  initial(message: PushMessage | null): void;
  /** The user tapped a message while the application was in the background. */
  opened(message: PushMessage): void;
  background(message: PushMessage): void;
  foreground(message: PushMessage): void;
}
