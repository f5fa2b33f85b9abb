import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import { ofScreen, ofVisit } from '../send/rowSends';
import { type Row, surveyDisplayItem } from '../tables';
import { kept, saveValue } from '../visitRows/saveValue';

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

const saving = (key: 'id' | 'guiId') => {
  return (situation: Partial<Situation>) =>
    saveValue(surveyDisplayItem, situation, { key: [key], set: ['issueDisplay', 'displayItemName', 'note'] });
};

/** Keep one, also at a second press; they answer whether the phone could. */
export const insertDisplaySituation = saving('guiId');
export const updateDisplaySituation = saving('id');

export const deleteItemDisplaySituation = ({ id }: Pick<Situation, 'id'>) =>
  kept(QueryStringSql('DELETE FROM surveyDisplayItem WHERE id = ?', [id]));

export const DataDisplaySituation = ofScreen(surveyDisplayItem, ofVisit);
