import type { PhotoInfo } from '@/core/state/types';

/** 'TAKE': the user has just taken the shot and is told the outcome. 'UPLOAD': it is sent again by itself. */
export type AttendanceMode = 'TAKE' | 'UPLOAD';

/** Sends one attendance mark with its photo; answers whether the server accepted it. */
export async function uploadAttendant(_photo: Partial<PhotoInfo>, _mode: AttendanceMode): Promise<boolean> {
  return false;
}
