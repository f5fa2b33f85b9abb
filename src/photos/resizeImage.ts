import { files } from '@/platform/files';
import { writeJpeg } from '@/platform/imageTools';
import { uuid } from '@/platform/uuid';
import { storedPath } from '@/storage/photos/address';

/**
 * Copies a picture into a folder for photos, reduced to the size that the server needs. Returns its `photoPath` as
 * `uri`, or null when it cannot be saved.
 */
export async function resizeImage(
  address: string,
  folder: 'Photo' | 'Camera' = 'Photo',
): Promise<{ uri: string; name: string } | null> {
  const name = `${uuid()}.jpg`;
  const path = `${folder}/${name}`;
  try {
    await writeJpeg(address, path, 1280, 0.8).catch((error) => {
      console.log(`Error resizing image: ${error}`);
      // Copy the picture as it is: its address may be temporary, or that of the user's original.
      return files.keep(address, path);
    });
    // On a full phone, Android may write an empty picture without an error.
    if (!(await files.size(path))) throw new Error('empty file');
    return { uri: storedPath(path), name };
  } catch (error) {
    console.log(`photo not kept: ${error}`);
    return null;
  }
}
