import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import { ofScreen, ofVisit } from '../send/rowSends';
import { type Row, surveyDisplayItem } from '../tables';
import { changeRows, kept, saveValue } from '../visitRows/saveValue';

// What a visit noted of the displays of a store, each with photos that carry its guiId.

type Visit = Partial<WorkInfo>;
export type Situation = Row<typeof surveyDisplayItem>;

export const getDataDisplaySituation = ({ workId }: Visit) =>
  query<Situation>('SELECT * FROM surveyDisplayItem WHERE workId = ? ORDER BY id', valuesOf([workId]));

export const getPhotoDisplaySituation = ({ workId }: Visit) =>
  query<PhotoInfo>(
    `SELECT photos.* FROM surveyDisplayItem JOIN photos ON guid = guiId
       AND photoType IN ('DISPLAY_REPORT_' || guiId, 'DISPLAY_PRODUCT_' || guiId)
     WHERE workId = ? ORDER BY photos.id`,
    valuesOf([workId]),
  );

const texts = ['issueDisplay', 'displayItemName', 'note'] as const;

/** Keeps a new one; a second press keeps it once. Answers whether the phone could. */
export const insertDisplaySituation = (situation: Omit<Situation, 'id'>) =>
  saveValue(surveyDisplayItem, situation, { key: ['workId', 'guiId'], set: texts });

export const updateDisplaySituation = ({ id, issueDisplay, displayItemName, note }: Omit<Situation, 'upload'>) =>
  changeRows(surveyDisplayItem, { id }, { issueDisplay, displayItemName, note });

export const deleteItemDisplaySituation = ({ id }: Pick<Situation, 'id'>) =>
  kept(QueryStringSql('DELETE FROM surveyDisplayItem WHERE id = ?', [id]));

export const DataDisplaySituation = ofScreen(surveyDisplayItem, ofVisit);
