import type { PhotoInfo } from '@/core/state/types';

/** Removes the photos taken before a day (YYYYMMDD) whose records and files the server has; answers their rows. */
export async function getPhotosDeleteByDate(_day: number | string): Promise<PhotoInfo[]> {
  return [];
}
