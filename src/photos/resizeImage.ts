import { files } from '@/platform/files';
import { writeJpeg } from '@/platform/imageTools';
import { uuid } from '@/platform/uuid';
import { storedPath } from '@/storage/photos/address';

/**
 * Copies a picture of any address into the photo folder, no larger than the server needs; `uri` is its `photoPath`.
 * Nothing when it cannot be kept.
 */
export async function resizeImage(address: string): Promise<{ uri: string; name: string } | null> {
  const name = `${uuid()}.jpg`;
  const path = `Photo/${name}`;
  try {
    await writeJpeg(address, path, 1280, 0.8).catch((error) => {
      console.log(`Error resizing image: ${error}`);
      // As it is: the picker's own address may end, or be the user's original.
      return files.keep(address, path);
    });
    return { uri: storedPath(path), name };
  } catch (error) {
    console.log(`photo not kept: ${error}`);
    return null;
  }
}
