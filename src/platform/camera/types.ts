export interface PickerOptions {
  /** The lens that the camera opens with. */
  cameraType?: 'front' | 'back';
  /** Compression of the picture, 0 to 1. */
  quality?: number;
  /** How many pictures may be picked from the library; 0 for any number. */
  selectionLimit?: number;
  /** The shot also goes into the gallery of the phone. */
  saveToPhotos?: boolean;
}

export interface PickedImage {
  /** A temporary address: whoever has kept the picture lets it go. */
  uri: string;
  fileName?: string;
  width: number;
  height: number;
}

/** Opens a window of the phone, unless that would be the second half of a double tap; answers nothing when the user cancels. */
type Launch = (
  options?: PickerOptions,
  /** Ends before the window opens, where Android may end the application meanwhile. */
  onOpen?: () => Promise<unknown>,
) => Promise<PickedImage[] | null>;

/** The phone's own camera and its picture library. */
export interface Picker {
  takePicture: Launch;
  pickPictures: Launch;
  /** Whether one of them is open: on Android the application is then in the background. */
  isPicking(): boolean;
  /** What was taken or picked while Android had ended the application to make room for the camera. */
  lostPictures(): Promise<PickedImage[] | null>;
  /** Gives back what a picked picture takes up; the user's original stays. */
  letGo(image: PickedImage): void;
}
