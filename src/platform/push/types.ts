/** What the server sends along with a push message. */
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
  /** Is called once, on registration, with the message whose tap started or restarted the application, or null. */
  initial(message: PushMessage | null): void;
  /** The user tapped a message while the application was in the background. */
  opened(message: PushMessage): void;
  background(message: PushMessage): void;
  foreground(message: PushMessage): void;
}
