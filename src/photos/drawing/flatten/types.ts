import type { ViewInstance } from 'react-native';
import type { Picture } from '../picture';

/** Merges a picture with the drawing that `view` shows over it. Returns the address of a JPEG of the picture's size. */
export type Flatten = (view: ViewInstance, picture: Picture, quality: number) => Promise<string>;
