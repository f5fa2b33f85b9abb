export interface Position {
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number;
  /** The position comes from a simulator application. False where the platform can't tell. */
  mocked: boolean;
  /** Milliseconds since 1970. */
  timestamp: number;
}

export interface PositionOptions {
  highAccuracy?: boolean;
  /** Accept a position known for at most so many milliseconds. */
  maximumAge?: number;
  /** Fail after so many milliseconds. */
  timeout?: number;
}

export interface WatchOptions {
  highAccuracy?: boolean;
  /** Metres to move before the next position is told. */
  distance?: number;
  /** Milliseconds between two positions, as far as the phone keeps to it. */
  interval?: number;
}
