import { listIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import type { GroupedRow } from '../../kit/groupedRows/grouping';

/** An issue of a store, as the server lists it. */
export interface StatusIssueItem extends GroupedRow {
  issueId: number;
  guid?: string | null;
  noteIssue?: string | null;
  issueComments?: string | null;
  groupIssueId: number;
  groupIssueName?: string | null;
  issueStatus: number;
  issueStatusName?: string | null;
  /** The name of an Ionicon. `colorStatus` names a colour of the palette. */
  iconStatus?: string | null;
  colorStatus?: string | null;
  /** JSON text of its photos, with paths on the server. */
  imageIssues?: string | null;
  employeeId: number;
  employeeName?: string | null;
  shopId?: number | null;
  shopName?: string | null;
  reportDate?: number | string | null;
  /** Who has changed it last, and when. */
  createByName?: string | null;
  createdDate?: string | null;
  /** 0: its store can no longer change it. */
  isUpdate?: number | null;
  /** 1: the store has been asked to update it again. */
  reupdate?: number | null;
}

export const photosIn = ({ imageIssues }: Partial<StatusIssueItem>) => listIn<PhotoInfo>(imageIssues) ?? [];

/** Gives the server's photos new ids for a strip: their own come from different phones, so they may be equal. */
export const shownPhotos = (photos: readonly PhotoInfo[]) =>
  photos.map((photo, index) => ({ ...photo, id: -1 - index }));
