// Colours that keep the contrast a letter needs.
type Channels = [number, number, number];

const enough = 4.5;

/** Red, green and blue of '#rgb', '#rrggbb' or 'rgb(r,g,b)'; undefined for other texts. */
export function channels(color: string): Channels | undefined {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  if (!hex) {
    const parts = /^rgb\((\d+), ?(\d+), ?(\d+)\)$/.exec(color);
    return parts ? [Number(parts[1]), Number(parts[2]), Number(parts[3])] : undefined;
  }
  const full = hex.length === 3 ? hex.replaceAll(/./g, '$&$&') : hex;
  return [0, 2, 4].map((at) => Number.parseInt(full.slice(at, at + 2), 16)) as Channels;
}

const linear = (part: number) => (part <= 10 ? part / 3294.6 : ((part / 255 + 0.055) / 1.055) ** 2.4);
const luminance = ([red, green, blue]: Channels) =>
  0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);

export function contrast(one: Channels, other: Channels) {
  const [low = 0, high = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (high + 0.05) / (low + 0.05);
}

const known = new Map<string, string>();

/** The colour itself where it stands out from `against`, else its nearest shade that does. */
export function readable(color: string, against: string): string {
  const key = `${color} ${against}`;
  const found = known.get(key) ?? shade(color, against);
  known.set(key, found);
  return found;
}

function shade(color: string, against: string): string {
  const own = channels(color);
  const ground = channels(against);
  if (!own || !ground || contrast(own, ground) >= enough) return color;
  const lighter = contrast([255, 255, 255], ground) > contrast([0, 0, 0], ground);
  const end = lighter ? '#fff' : '#000';
  // On the way to `end`, the shades would first come closer to the ground.
  if (luminance(own) > luminance(ground) !== lighter) return end;
  const away = lighter ? 255 : 0;
  for (let part = 0.05; part < 1; part += 0.05) {
    const mixed = own.map((channel) => Math.round(channel + (away - channel) * part)) as Channels;
    if (contrast(mixed, ground) >= enough) return `rgb(${mixed.join(',')})`;
  }
  return end;
}

/**
 * A fill and the colour of the letters on it: white if the fill needs to be only slightly darker for that, else black.
 */
export function filled(color: string): { fill: string; ink: string } {
  const own = channels(color);
  return own && contrast(own, [255, 255, 255]) < 3
    ? { fill: color, ink: '#000' }
    : { fill: readable(color, '#fff'), ink: '#fff' };
}
