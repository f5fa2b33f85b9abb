/** Optional values are undefined if the platform does not report them. */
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
  /** Accepts a known position that is at most so many milliseconds old. */
  maximumAge?: number;
  /** Fail after so many milliseconds. */
  timeout?: number;
  /**
   * Never asks the user to turn on the location. Android's question counts as leaving the application, so what looks at
   * each return would ask again and again.
   */
  isQuiet?: true;
}

export interface WatchOptions {
  highAccuracy?: boolean;
  /** Metres to move before the next position is reported. */
  distance?: number;
  /** Milliseconds between two positions, as far as the phone keeps to it. */
  interval?: number;
}
