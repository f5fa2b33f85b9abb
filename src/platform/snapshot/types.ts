export interface SnapshotOptions {
  /** The JPEG quality, from 0 to 1. */
  quality: number;
}
