import type { SqlValue } from '@/platform/sqlite';
import { photosOf } from '../photos/photoReads';

type Value = SqlValue | undefined;

/** The photos that were taken for an issue, a note or an answer; on request only those that the server does not have. */
export const GetPhotosIssue = (shopId: Value, photoDate: Value, reportId: Value, guid: Value, isUnsent = false) =>
  photosOf({ shopId, photoDate, reportId, guid, ...(isUnsent && { unsent: 'record' }) });
