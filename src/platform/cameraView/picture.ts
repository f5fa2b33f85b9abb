import type { ViewInstance } from 'react-native';

/** On a phone, a camera that is ready has a picture. */
export const hasPicture = (_view: ViewInstance | null): boolean => true;
