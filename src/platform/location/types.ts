/** What the platform does not tell is missing. */
export interface Position {
  /** Milliseconds since 1970. */
  timestamp: number;
  latitude: number;
  longitude: number;
  /** Metres above the sea. */
  altitude?: number;
  altitudeAccuracy?: number;
  /** Metres. */
  accuracy: number;
  /** Degrees from the north, clockwise. */
  heading?: number;
  /** Metres a second. */
  speed?: number;
  /** The position comes from a simulator application. */
  mocked?: boolean;
  provider?: string;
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
