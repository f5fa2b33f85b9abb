// Named application events, for screens that do not know one another.
import { listeners } from '@/platform/listeners';

/** Each event with the type of its payload, null for none. A feature that needs another event adds its line here. */
export interface AppEvents {
  /** Makes the store lists reload, mostly after a download of master data; true if all data arrived. */
  RELOADSHOP: boolean;
  /** The working day was started or ended. */
  RELOAD_WORKING_STATUS: null;
  /** The attendance of the open store changed. */
  SYNC_DATA_ATT: null;
  /** Makes the store page show its overview. */
  GO_OVERVIEW: null;
  /** Makes the overview of the store show its map. */
  GO_SHOP_MAP: null;
  /** The review of a photo was closed; true if the photo was saved. */
  BACK_DATA: boolean;
  /** Attendance by QR code was sent. */
  RELOAD_DATA: null;
  /** The text of a scanned QR code, for the screen that opened the scanner. */
  QR_SEND_DATA: string;
  /** The user has entered the note that the attendance asked for, so its camera opens. */
  CAMERA_NOTE: string;
  /** The user closed their profile, so the home checks again what is still missing in it. */
  REVALID_EMPLOYEEINFO: null;
  /** Messages arrived or were read, so the unread ones are counted again. */
  RELOAD_NOTIFY_LIST: null;
  SYNC_DATA_EMPLOYEE: null;
  /** An employee was changed by their supervisor. The payload has the new values that are known. */
  UPDATE_LIST_PROFILE: { employeeId: number };
  /** Makes a report with tabs show the page of this index. */
  JUMP_TOTAB: number;
  /** Orders of advertising material may have changed, so the menu with their numbers reloads. */
  RELOAD_POPMENU: null;
  /** An order of advertising material was changed: the list of orders reloads. */
  RELOAD_VIEW: null;
  /** An issue was sent, or may have been: the lists of issues load again. */
  RELOAD_DATA_ISSUE: null;
  /** Makes the home synchronise. */
  updatealldata: null;
}

export type EventName = keyof AppEvents;

const channels = new Map<EventName, ReturnType<typeof listeners<unknown>>>();

function channel(name: EventName) {
  const found = channels.get(name) ?? listeners<unknown>();
  channels.set(name, found);
  return found;
}

/** Calls the current listeners of an event: `emit('RELOADSHOP', true)`, `emit('updatealldata')`. */
export function emit<Name extends EventName>(
  name: Name,
  ...payload: AppEvents[Name] extends null ? [] : [AppEvents[Name]]
) {
  channel(name).tell(payload[0] ?? null);
}

/** Returns a function that stops listening. */
export const onEvent = <Name extends EventName>(name: Name, listener: (payload: AppEvents[Name]) => void) =>
  channel(name).add(listener as (payload: unknown) => void);
