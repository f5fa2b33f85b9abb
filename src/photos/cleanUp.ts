import type { PhotoInfo } from '@/core/state/types';
import { files } from '@/platform/files';
import { query } from '@/storage/database';
import { ownPath } from '@/storage/photos/address';
import { photoChanges } from '@/storage/photos/photoChanges';

const sent = 'dataUpload = 1 AND fileUpload = 1';

/**
 * Removes the photos from before a day (YYYYMMDD) whose records and files the server has. Returns their rows before
 * they are removed.
 */
export async function getPhotosDeleteByDate(day: number | string): Promise<PhotoInfo[]> {
  const old = await query<PhotoInfo>(`SELECT * FROM photos WHERE photoDate < ? AND ${sent}`, [Number(day)]);
  removeAll(old).catch((error) => console.log(`clean-up: ${error}`));
  return old;
}

async function removeAll(old: PhotoInfo[]) {
  for (const { id, photoPath } of old) {
    const [found] = await query<{ others: number }>(
      `SELECT COUNT(*) AS others FROM photos WHERE photoPath = ? AND NOT (id = ? AND ${sent})`,
      [photoPath, id],
    );
    if (!found) continue;
    const path = ownPath(photoPath);
    // Remove the file first: the next clean-up finds a row without a file, but not a file without a row.
    if (path && !found.others) await files.remove(path);
    await query(`DELETE FROM photos WHERE id = ? AND ${sent}`, [id]);
  }
  photoChanges.tell();
}
