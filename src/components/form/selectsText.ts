import { device } from '@/platform/device';

/**
 * Whether a field gets `selectTextOnFocus`. With it, Android also selects the text of a focused field when the field's
 * size or place first changes, and the next letter then replaces everything typed before.
 */
export const selectsText = (hasFocus: boolean) => !hasFocus || device.os !== 'android';
