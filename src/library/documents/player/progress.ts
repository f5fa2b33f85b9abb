/** How much of a video lies behind a moment, as a percentage: by whole seconds, and all at its end. */
export const playedAt = (seconds: number, duration: number) =>
  seconds >= duration ? 100 : (Math.floor(seconds) / Math.floor(duration)) * 100;

/** Whether the video has moved on enough to be drawn again; near its end every moment counts. */
export const hasMoved = (seconds: number, from: number, duration: number) =>
  Math.abs(seconds - from) > 0.7 || (from < duration && duration - from < 2) || seconds === duration;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The length of a video: 3:05. */
export const lengthText = (seconds: number) => `${Math.floor(seconds / 60)}:${twoDigits(Math.floor(seconds % 60))}`;

/** Where it stands: 1:05, and 00:05 in the first minute. */
export const positionText = (seconds: number) => (seconds < 60 ? '0' : '') + lengthText(seconds);
