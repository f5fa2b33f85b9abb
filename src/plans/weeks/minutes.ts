/** Nobody comes later, or leaves earlier, by more minutes. */
const mostMinutes = 90;
const step = 5;

export const within = (minutes: number) => Math.min(mostMinutes, Math.max(0, minutes));

/** The next multiple of 5. What a server has beyond the most comes down either way. */
export const more = (minutes: number) =>
  minutes > mostMinutes ? less(minutes) : within((Math.floor(minutes / step) + 1) * step);
export const less = (minutes: number) => within((Math.ceil(minutes / step) - 1) * step);
