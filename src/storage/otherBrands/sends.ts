import { directSend } from '../send/directSend';
import { ofScreen, ofVisit } from '../send/rowSends';
import { displayCompetitor } from '../tables';
import type { OtherBrand } from './rows';

export const uploadDataCompetitorReport = ofScreen(displayCompetitor, ofVisit);

/** Sends the displays of the other brands beside the report on the own one, whose task it leaves. */
export const uploadDisplayCompetitor = directSend({
  address: 'display/uploadcompetitor',
  table: displayCompetitor,
  detailOf: ({ divisionId, categoryId, quantity, displayComment }: Partial<OtherBrand>) => ({
    divisionId,
    categoryId,
    quantity,
    displayComment,
  }),
  accuracy: 8,
  task: false,
});
