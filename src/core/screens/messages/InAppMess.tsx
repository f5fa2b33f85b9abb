interface Props {
  inAppId: number;
  /** 1 when the user opens the message from the list, 0 when it opens by itself. */
  isViewDetail?: 0 | 1;
  /** Hides the full-screen modal that the message stands in. */
  close: () => void;
}

/** A page that the employee is asked to read, with buttons that unlock after a while. */
export function InAppMess(_props: Props) {
  return null;
}
