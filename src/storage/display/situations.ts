import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf, write } from '../database/rows';
import { photoChanges } from '../photos/photoChanges';
import { photosWhere } from '../photos/photoFilter';
import { keepNamed } from '../send/namedPhotos';
import { ofScreen, ofVisit } from '../send/rowSends';
import { type Row, surveyDisplayItem } from '../tables';
import { kept, noteRows, saveValue } from '../visitRows/saveValue';

// The situations that a visit has noted on the displays of a store. Each has photos with its `guiId`.

type Visit = Partial<WorkInfo>;
export type Situation = Row<typeof surveyDisplayItem>;

export const getDataDisplaySituation = ({ workId }: Visit) =>
  query<Situation>('SELECT * FROM surveyDisplayItem WHERE workId = ? ORDER BY id', valuesOf([workId]));

const saving = (key: 'id' | 'guiId') => {
  return (situation: Partial<Situation>) =>
    saveValue(surveyDisplayItem, situation, { key: [key], set: ['issueDisplay', 'displayItemName', 'note'] });
};

/** Saves a new situation, only once even after a double tap. Returns whether it could be saved. */
export const insertDisplaySituation = saving('guiId');
export const updateDisplaySituation = saving('id');

/** Deletes a situation with its unsent photos. Otherwise the next send would contain them without their text. */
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

/** Opens a sent report again, because the manager wants it. */
export const reopenSituations = ({ workId }: Visit) => noteRows(surveyDisplayItem, { workId }, { upload: 0 });
