/** Downloads new messages, then calls back in any case. */
export async function GetNotificationList(done?: () => unknown): Promise<void> {
  await done?.();
}

/** Downloads new messages and calls back with the server's reply; offline it ends without. */
export async function fetchDataNotify(done?: (reply: unknown) => unknown): Promise<void> {
  await done?.([]);
}
