export interface SnapshotOptions {
  /** Of the JPEG, from 0 to 1. */
  quality: number;
}
