import type { Flatten } from './types';

const bitmap = async (address: string) => createImageBitmap(await (await fetch(address)).blob());

async function loaded(source: string) {
  const image = new Image();
  image.src = source;
  await image.decode();
  return image;
}

/** An SVG that is loaded as an image cannot load other files, so its pictures are embedded. */
async function withPictures(drawing: SVGElement) {
  for (const image of drawing.querySelectorAll('image')) {
    const bytes = await (await fetch(image.href.baseVal)).bytes();
    image.setAttribute('href', `data:image/png;base64,${bytes.toBase64()}`);
  }
  return new XMLSerializer().serializeToString(drawing);
}

export const flatten: Flatten = async (view, { uri, width, height }, quality) => {
  const drawing = (view as unknown as Element).querySelector('svg')?.cloneNode(true) as SVGElement;
  drawing.setAttribute('width', String(width));
  drawing.setAttribute('height', String(height));
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  context?.drawImage(await bitmap(uri), 0, 0, width, height);
  const source = `data:image/svg+xml,${encodeURIComponent(await withPictures(drawing))}`;
  context?.drawImage(await loaded(source), 0, 0, width, height);
  return canvas.toDataURL('image/jpeg', quality);
};
