/** The most minutes by which somebody can ask to come late or to leave early. */
const mostMinutes = 90;
const step = 5;

export const within = (minutes: number) => Math.min(mostMinutes, Math.max(0, minutes));

/** The next multiple of 5. A value above the maximum, which a server may have, goes down instead. */
export const more = (minutes: number) =>
  minutes > mostMinutes ? less(minutes) : within((Math.floor(minutes / step) + 1) * step);
export const less = (minutes: number) => within((Math.ceil(minutes / step) - 1) * step);
