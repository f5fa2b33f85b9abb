import { _competitorId } from '@/editions/config';
import { query } from '../database';

// The brands, in the order of the server, and what is tracked of them.

interface Brand {
  id: number;
  name: string | null;
}

/** Selects all brands where a brand's id is expected. It can't be 0, the own brand's id in editions without one. */
export const everyBrand = -1;

/** Every brand. */
export const getLstCompetitorsRavenel = () =>
  query<Brand>('SELECT competitorId AS id, competitorName AS name FROM competitor ORDER BY sortList');

/** The other brands; every brand in an edition without one of its own. */
export const getLstCompetitors = async () =>
  (await getLstCompetitorsRavenel()).filter(({ id }) => !_competitorId || id !== _competitorId);

/** The categories in which brands are tracked. */
export const getCategory = () =>
  query<Brand & { division: string | null }>(
    'SELECT categoryId AS id, categoryName AS name, competitorName AS division FROM trackingCompetitor GROUP BY categoryId',
  );

/** A line in which the user enters a model; screens copy it with `isAdd` 0 for each model. */
export interface ModelLine extends Brand {
  categoryId: number;
  isAdd: number;
}

export const GetCometitorTracking = () =>
  query<ModelLine>(
    `SELECT competitorId AS id, competitorName AS name, categoryId, 1 AS isAdd FROM trackingCompetitor
     GROUP BY categoryId, competitorId ORDER BY orderBy`,
  );
