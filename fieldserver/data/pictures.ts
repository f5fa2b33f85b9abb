import { crc32, deflateSync } from 'node:zlib';

type Color = [red: number, green: number, blue: number];

const fronts: Color[] = [
  [23, 86, 140],
  [29, 107, 69],
  [162, 59, 0],
  [91, 58, 142],
  [0, 105, 92],
  [156, 39, 69],
  [47, 62, 82],
];
const sky: Color = [214, 230, 242];
const wall: Color = [236, 232, 224];
const glass: Color = [170, 200, 215];
const street: Color = [120, 124, 130];
const white: Color = [255, 255, 255];
const skin: Color = [226, 178, 143];
const hair: Color = [45, 36, 34];

/** A drawn store front: sky, a sign in the store's colour, windows and a door. */
function colorAt(x: number, y: number, front: Color): Color {
  if (y > 340) return street;
  if (y < 70 || x < 50 || x >= 590) return sky;
  if (y < 150) return y > 95 && y < 125 && x > 200 && x < 440 ? white : front;
  const inDoor = x > 276 && x < 368 && y > 175;
  const inWindow = (x - 70) % 105 < 85 && x > 70 && x < 570 && y > 180 && y < 310;
  if (inDoor) return Math.abs(x - 322) < 2 ? white : front;
  return inWindow ? glass : wall;
}

/** The picture of a demonstration store, as PNG. */
export const storePicture = (number: number) =>
  drawn(640, 400, (x, y) => colorAt(x, y, fronts[number % fronts.length] as Color));

/** A written page: its heading, some paragraphs, and a name under them. */
export const letterPicture = () =>
  drawn(480, 640, (x, y) => {
    const isHeading = y > 60 && y < 76 && x > 140 && x < 340;
    const isLine = y > 130 && y < 430 && y % 24 < 6 && x > 50 && x < (y % 120 < 24 ? 260 : 430);
    const isName = y > 530 && y < 540 && x > 290 && x < 410;
    return isHeading || isLine || isName ? street : white;
  });

/** Somebody with dark hair before a coloured wall. */
export const portraitPicture = (number: number) =>
  drawn(400, 400, (x, y) => {
    const isIn = (middle: number, across: number, down: number) =>
      ((x - 200) / across) ** 2 + ((y - middle) / down) ** 2 < 1;
    if (isIn(185, 66, 82) && y > 140) return skin;
    if (isIn(165, 88, 98)) return hair;
    return isIn(420, 150, 130) ? white : (fronts[number % fronts.length] as Color);
  });

function drawn(width: number, height: number, colorAt: (x: number, y: number) => Color) {
  const rows = Buffer.alloc(height * (1 + width * 3));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) rows.set(colorAt(x, y), y * (1 + width * 3) + 1 + x * 3);
  }
  const size = Buffer.alloc(13);
  size.writeUInt32BE(width, 0);
  size.writeUInt32BE(height, 4);
  // Eight bits a colour, red, green and blue.
  size.set([8, 2, 0, 0, 0], 8);
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([signature, chunk('IHDR', size), chunk('IDAT', deflateSync(rows)), chunk('IEND')]);
}

function chunk(name: string, data = Buffer.alloc(0)) {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}
