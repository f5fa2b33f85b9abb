const two = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The time until a deadline as "1 ngày 02:00:00"; undefined once it has passed. */
export function timeLeft(milliseconds: number): string | undefined {
  if (!(milliseconds > 0)) return undefined;
  const seconds = milliseconds / 1000;
  const days = Math.floor(seconds / 86_400);
  const time = [(seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60].map(two).join(':');
  return days ? `${days} ngày ${time}` : time;
}
