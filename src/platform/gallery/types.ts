export interface Gallery {
  /** Copies a picture, given by an address of any kind, into the gallery of the phone, there into an album if named. */
  saveToGallery(address: string, album?: string): Promise<void>;
}
