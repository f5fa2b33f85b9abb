import { alertToast } from '@/core/overlay/toasts';
import { currentPosition } from '@/platform/location';
import type { Position, PositionOptions } from '@/platform/location/types';
import { type DistanceRule, metresBetween } from './distanceRule';

/** What is known of the phone's position. */
export interface Place {
  /** The last position; undefined until there is one. */
  fix?: Position;
  /** There has been no position for ten seconds. */
  isLate: boolean;
  /** Why no picture can be taken yet; "" when one can. */
  message: string;
  /** How often the position was read again because the phone was too far from the store. */
  tries: number;
}

export const nowhere: Place = { isLate: false, message: '', tries: 0 };

interface Hearer {
  onPlace: (place: Place) => void;
  /** Called when another application fakes the position. */
  onMocked: () => void;
  /** Called if the phone stays too far from a store with status 1 or 3. `accept` allows the picture all the same. */
  onFar: (rule: DistanceRule, accept: () => void) => void;
}

const again = 'Đang định lại vị trí, vui lòng đợi... ';

/** The messages by the store's `statusDistance`. With any other value, the search ignores the distance. */
const whileFar: Record<number, ((limit: number) => string) | undefined> = {
  1: (limit) => `Vị trí bạn đang Checkin/Checkout cách vị trí cửa hàng lớn hơn ${limit}m`,
  2: () => again,
  3: () => again,
};

const most = 5;
const patience = 10_000;
/** An iPhone without satellites in sight needs more than ten seconds. */
const laterLook: PositionOptions = { timeout: 15_000, isQuiet: true };

/**
 * Reads the phone's position, and up to five times more while it is too far from the store. After `stop`, no callback
 * is called.
 */
export function searchPlace(rule: DistanceRule | undefined, { onPlace, onMocked, onFar }: Hearer) {
  let place = nowhere;
  let stopped = false;
  let turn = 0;
  let nextTry: ReturnType<typeof setTimeout>;
  let lateness: ReturnType<typeof setTimeout>;

  const change = (part: Partial<Place>) => {
    place = { ...place, ...part };
    onPlace(place);
  };

  /** Reads the position once. `then` also runs if that fails, but not if the search was started again meanwhile. */
  async function look(then: () => void, options: PositionOptions) {
    const own = turn;
    const fix = await currentPosition({ highAccuracy: true, ...options }).catch((error: Error) => {
      if (!stopped) alertToast(error.message);
    });
    if (stopped) return;
    if (fix?.mocked) {
      stop();
      return onMocked();
    }
    if (fix) change({ fix, isLate: false });
    if (own === turn) then();
  }

  function compare() {
    const { fix, tries } = place;
    if (!rule || !fix) return;
    const message = metresBetween(fix, rule) > rule.limit && whileFar[rule.status]?.(rule.limit);
    if (!message) return change({ message: '' });
    const isOver = tries >= most;
    // A store with status 2 refuses the mark only at the shot, with the distance.
    change({ message: isOver && rule.status === 2 ? '' : message });
    if (!isOver) nextTry = setTimeout(tryAgain, 1000);
    else if (rule.status !== 2) onFar(rule, accept);
  }

  const tryAgain = () =>
    look(() => {
      change({ tries: place.tries + 1 });
      compare();
    }, laterLook);

  /** Starts or restarts the search. With `isQuiet`, the user is never asked to turn on the location. */
  function start(isQuiet?: true) {
    turn++;
    clearTimeout(nextTry);
    clearTimeout(lateness);
    change({ isLate: false, message: '', tries: 0 });
    if (!place.fix) lateness = setTimeout(() => place.fix || change({ isLate: true }), patience);
    void look(compare, { isQuiet });
  }

  /** Reads the position once more. After that, a picture can be taken at any distance. */
  const accept = () => void look(() => change({ message: '', tries: 0 }), laterLook);

  function stop() {
    stopped = true;
    clearTimeout(nextTry);
    clearTimeout(lateness);
  }

  return { start, stop };
}
