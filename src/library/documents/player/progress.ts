/** The percentage of a video that has been played at a moment. Only whole seconds count, and at the end it is 100. */
export const playedAt = (seconds: number, duration: number) =>
  seconds >= duration ? 100 : (Math.floor(seconds) / Math.floor(duration)) * 100;

/** Whether the position has changed enough to be shown. Near the end, every change counts. */
export const hasMoved = (seconds: number, from: number, duration: number) =>
  Math.abs(seconds - from) > 0.7 || (from < duration && duration - from < 2) || seconds === duration;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The length of a video: 3:05. */
export const lengthText = (seconds: number) => `${Math.floor(seconds / 60)}:${twoDigits(Math.floor(seconds % 60))}`;

/** The position in a video: 1:05, or 00:05 in the first minute. */
export const positionText = (seconds: number) => (seconds < 60 ? '0' : '') + lengthText(seconds);
