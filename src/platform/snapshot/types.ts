export interface SnapshotOptions {
  /** Of the JPEG, from 0 to 1. */
  quality: number;
  /** The picture's size in pixels; what the screen shows unless given. */
  size?: { width: number; height: number };
}
