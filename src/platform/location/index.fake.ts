import { listeners } from '../listeners';
import type { Position, PositionOptions, WatchOptions } from './types';

let position: Position | Error = { latitude: 10.7769, longitude: 106.7009, accuracy: 5, mocked: false, timestamp: 0 };
let enabled = true;
const moves = listeners<Position>();

export async function currentPosition(_options?: PositionOptions): Promise<Position> {
  if (position instanceof Error) throw position;
  return { ...position, timestamp: position.timestamp || Date.now() };
}

export const watchPosition = (listener: (position: Position) => void, _options?: WatchOptions) => moves.add(listener);

export const locationEnabled = async () => enabled;

export const fakeLocation = {
  /** Moves the phone and calls the listeners of all watches. */
  move(next: Partial<Position>) {
    position = { latitude: 0, longitude: 0, accuracy: 5, mocked: false, timestamp: 0, ...next };
    moves.tell({ ...position, timestamp: position.timestamp || Date.now() });
  },
  /** Lets every request for a position fail with this text, until the next `move`. */
  fail(text: string) {
    position = new Error(text);
  },
  enable(on: boolean) {
    enabled = on;
  },
};
