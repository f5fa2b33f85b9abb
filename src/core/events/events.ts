// Named application events, through which screens talk that do not know one another.
import { listeners } from '@/platform/listeners';

/** Each event with what it carries; a feature that needs another one adds its line here. */
export interface AppEvents {
  /** The store lists reload: whether all master data arrived. */
  RELOADSHOP: boolean;
  /** The working day was started or ended. */
  RELOAD_WORKING_STATUS: null;
  /** The attendance of the open store changed. */
  SYNC_DATA_ATT: null;
  /** The store page shows its overview. */
  GO_OVERVIEW: null;
  /** The overview of the store shows its map. */
  GO_SHOP_MAP: null;
  /** The review of a photo was closed: whether it was saved. */
  BACK_DATA: boolean;
  /** Attendance by QR code was recorded. */
  RELOAD_DATA: null;
  /** A QR code was read for whoever opened the scanner. */
  QR_SEND_DATA: string;
  /** The attendance camera goes on with this note. */
  CAMERA_NOTE: string;
  /** The profile was closed: what is still missing in it is asked again. */
  REVALID_EMPLOYEEINFO: null;
  /** Messages have come, or were read: the bells count again. */
  RELOAD_NOTIFY_LIST: null;
  SYNC_DATA_EMPLOYEE: null;
  /** A supervisor has changed an employee, who is like this now. */
  UPDATE_LIST_PROFILE: { employeeId: number };
  /** Tabbed reports show the page of this index. */
  JUMP_TOTAB: number;
  /** Orders of advertising material have changed: their manager counts again. */
  RELOAD_POPMENU: null;
  /** An order of advertising material was changed: the list of orders reloads. */
  RELOAD_VIEW: null;
  /** An issue was sent, or may have been: the lists of issues load again. */
  RELOAD_DATA_ISSUE: null;
  /** The homes synchronise. */
  updatealldata: null;
}

export type EventName = keyof AppEvents;

const channels = new Map<EventName, ReturnType<typeof listeners<unknown>>>();

function channel(name: EventName) {
  const found = channels.get(name) ?? listeners<unknown>();
  channels.set(name, found);
  return found;
}

/** Tells everyone who listens now: `emit('RELOADSHOP', true)`, `emit('updatealldata')`. */
export function emit<Name extends EventName>(
  name: Name,
  ...payload: AppEvents[Name] extends null ? [] : [AppEvents[Name]]
) {
  channel(name).tell(payload[0] ?? null);
}

/** Answers how to stop listening. */
export const onEvent = <Name extends EventName>(name: Name, listener: (payload: AppEvents[Name]) => void) =>
  channel(name).add(listener as (payload: unknown) => void);
