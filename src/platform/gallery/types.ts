export interface Gallery {
  /** Copies a picture from any address into the phone's gallery, and there into `album` if the phone allows it. */
  saveToGallery(address: string, album?: string): Promise<void>;
}
