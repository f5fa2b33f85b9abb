import { directSend } from '../send/directSend';
import { ofScreen, ofVisit } from '../send/rowSends';
import { displayCompetitor } from '../tables';
import type { OtherBrand } from './rows';

export const uploadDataCompetitorReport = ofScreen(displayCompetitor, ofVisit);

const brands = {
  address: 'display/uploadcompetitor',
  table: displayCompetitor,
  detailOf: ({ divisionId, categoryId, quantity, displayComment }: Partial<OtherBrand>) => ({
    divisionId,
    categoryId,
    quantity,
    displayComment,
  }),
  accuracy: 8,
};

/** Sends the displays of the other brands. The report stays open, because the own brand's part is still missing. */
export const uploadDisplayCompetitor = directSend({ ...brands, task: false });
/** Sends the displays of the other brands after the own brand's part was accepted. This finishes the report. */
export const uploadLastDisplayCompetitor = directSend(brands);
