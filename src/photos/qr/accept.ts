export interface ScanParams {
  /** Gets the code, unless `isSendEvent` sends it as an event. */
  onSuccess?: (code: string) => unknown;
  isSendEvent?: boolean;
  eventName?: string;
  /** With `isSendEvent`: only `typeCheck` is accepted. */
  isCheckType?: boolean;
  typeCheck?: string | number;
  errorNotify?: string;
  /** Stands above the scan box when there is a `typeCheck`. */
  titleQR?: string;
}

/** Whether a code is the one that the opener waits for. */
export const isExpected = ({ isSendEvent, isCheckType, typeCheck }: ScanParams, code: string) =>
  !isSendEvent || !isCheckType || code === String(typeCheck);
