export interface ImageTools {
  /** Writes a picture anew to a path of ours: a JPEG, upright, of at most so many pixels in width and height. */
  writeJpeg(address: string, path: string, side: number, quality: number): Promise<void>;
  /** The address at which small views show a picture, given by its address or path; there may be hundreds of them. */
  thumbnail(picture: string): Promise<string | undefined>;
}

/** The size in which a picture fits into a square; smaller ones stay as they are. */
export function fitInto(side: number, { width, height }: { width: number; height: number }) {
  const scale = Math.min(1, side / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
