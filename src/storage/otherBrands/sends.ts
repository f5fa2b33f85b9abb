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

/** Sends the displays of the other brands beside the report on the own one, whose task it leaves. */
export const uploadDisplayCompetitor = directSend({ ...brands, task: false });
/** The same where the server has the rest: that finishes the report. */
export const uploadLastDisplayCompetitor = directSend(brands);
