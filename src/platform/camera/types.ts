export interface PickerOptions {
  /** The lens that the camera opens with. */
  cameraType?: 'front' | 'back';
  /** Quality of the compressed picture, from 0 to 1 (best). Android returns the picture as it was taken. */
  quality?: number;
  /** How many pictures may be picked from the library; 0 for any number. */
  selectionLimit?: number;
  /** Also saves the shot in the phone's gallery. */
  saveToPhotos?: boolean;
}

export interface PickedImage {
  /** A temporary address. Call `letGo` once the picture is saved elsewhere or no longer needed. */
  uri: string;
  fileName?: string;
  width: number;
  height: number;
}

/** Opens the phone's camera or library. Returns null when the user cancels, and for the second half of a double tap. */
type Launch = (
  options?: PickerOptions,
  /** On a phone, this is awaited before the window opens, because Android may end the application meanwhile. */
  onOpen?: () => Promise<unknown>,
) => Promise<PickedImage[] | null>;

/** The phone's own camera and its picture library. */
export interface Picker {
  takePicture: Launch;
  pickPictures: Launch;
  /**
   * Whether the camera, the library or another system window is open. On Android the application is then in the
   * background.
   */
  isPicking(): boolean;
  /**
   * The pictures that the user took or picked after Android had ended the application to free memory, or null. `since`
   * is when the camera was opened, in milliseconds.
   */
  lostPictures(since: number): Promise<PickedImage[] | null>;
  /** Releases the temporary copy of a picked picture. The user's original stays. */
  letGo(image: PickedImage): void;
}
