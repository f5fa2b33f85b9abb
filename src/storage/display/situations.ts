import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf, write } from '../database/rows';
import { photoChanges } from '../photos/photoChanges';
import { photosWhere } from '../photos/photoFilter';
import { keepNamed } from '../send/namedPhotos';
import { ofScreen, ofVisit } from '../send/rowSends';
import { type Row, surveyDisplayItem } from '../tables';
import { kept, noteRows, saveValue } from '../visitRows/saveValue';

// What a visit noted of the displays of a store, each with photos that carry its guiId.

type Visit = Partial<WorkInfo>;
export type Situation = Row<typeof surveyDisplayItem>;

export const getDataDisplaySituation = ({ workId }: Visit) =>
  query<Situation>('SELECT * FROM surveyDisplayItem WHERE workId = ? ORDER BY id', valuesOf([workId]));

const saving = (key: 'id' | 'guiId') => {
  return (situation: Partial<Situation>) =>
    saveValue(surveyDisplayItem, situation, { key: [key], set: ['issueDisplay', 'displayItemName', 'note'] });
};

/** Keep one, also at a second press; they answer whether the phone could. */
export const insertDisplaySituation = saving('guiId');
export const updateDisplaySituation = saving('id');

/** Its photos go with it: the next send would carry them without their text. */
export async function deleteItemDisplaySituation({ id, guiId }: Pick<Situation, 'id' | 'guiId'>) {
  await keepNamed({ guid: guiId });
  const [ofIt, values] = photosWhere({ guid: guiId, unsent: 'record' });
  const isGone = await kept(
    write(surveyDisplayItem, () => [
      { sql: `DELETE FROM photos WHERE ${ofIt}`, params: values },
      { sql: 'DELETE FROM surveyDisplayItem WHERE id = ?', params: [id] },
    ]),
  );
  photoChanges.tell();
  return isGone;
}

export const DataDisplaySituation = ofScreen(surveyDisplayItem, ofVisit);

/** The manager wants a sent report again. */
export const reopenSituations = ({ workId }: Visit) => noteRows(surveyDisplayItem, { workId }, { upload: 0 });
