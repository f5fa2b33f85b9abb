import { files } from '../files';
import { isAddress } from '../files/paths';

/** Wide enough for half of a phone's window. */
const width = 360;

async function contentOf(picture: string) {
  if (isAddress(picture)) return (await fetch(picture)).blob();
  return new Blob([Uint8Array.fromBase64(await files.read(picture))]);
}

async function reduced(picture: string): Promise<string> {
  const whole = await createImageBitmap(await contentOf(picture), { resizeWidth: width, resizeQuality: 'medium' });
  const canvas = new OffscreenCanvas(whole.width, whole.height);
  canvas.getContext('2d')?.drawImage(whole, 0, 0);
  whole.close();
  const jpeg = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.8 });
  return `data:image/jpeg;base64,${new Uint8Array(await jpeg.arrayBuffer()).toBase64()}`;
}

const waiting: (() => Promise<void>)[] = [];
let busy = 0;

/**
 * Makes two thumbnails at a time, so that the page stays fast. The latest request comes first: its picture is in view.
 */
async function work() {
  if (busy === 2) return;
  busy++;
  for (let next = waiting.pop(); next; next = waiting.pop()) await next();
  busy--;
}

self.onmessage = ({ data: picture, ports: [port] }: MessageEvent<string>) => {
  waiting.push(async () => port?.postMessage(await reduced(picture).catch(() => undefined)));
  void work();
};
