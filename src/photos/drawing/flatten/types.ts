import type { View } from 'react-native';
import type { Picture } from '../picture';

/** A picture with the drawing that `view` shows over it, as a JPEG of the picture's size; answers its address. */
export type Flatten = (view: View, picture: Picture, quality: number) => Promise<string>;
