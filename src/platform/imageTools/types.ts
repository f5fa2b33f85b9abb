export interface ImageTools {
  /** Saves a picture as an upright JPEG whose width and height are at most `side` pixels. */
  writeJpeg(address: string, path: string, side: number, quality: number): Promise<void>;
  /**
   * Returns the address of a picture for small views, of which there may be hundreds. `picture` is an address or a
   * path.
   */
  thumbnail(picture: string): Promise<string | undefined>;
}

/** The size in which a picture fits into a square; smaller ones stay as they are. */
export function fitInto(side: number, { width, height }: { width: number; height: number }) {
  const scale = Math.min(1, side / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
