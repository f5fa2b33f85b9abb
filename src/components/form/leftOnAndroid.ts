import { Platform } from 'react-native';

/**
 * The last style of a text field. On Android, a finger that starts on a field with centred or right-aligned text doesn't
 * scroll the page or list.
 */
export const leftOnAndroid = Platform.OS === 'android' && ({ textAlign: 'left' } as const);
