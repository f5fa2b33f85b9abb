import { URL_UPLOAD_DISPLAY } from '@/editions/config';
import { directSend } from '../send/directSend';
import { display } from '../tables';
import { enteredValue } from '../visitRows/entered';
import type { DisplayRow } from './entries';

/** An emptied number counts as 0. One that was never entered is left out. */
const amount = (value: unknown) => (value === '' ? 0 : (enteredValue(value) ?? undefined));

const products = {
  address: URL_UPLOAD_DISPLAY,
  table: display,
  detailOf: (row: Partial<DisplayRow>) => ({
    productId: row.productId,
    quantity: amount(row.quanityDisplay),
    quanityStock: amount(row.quanity),
    // Older rows have it in the other column.
    quanitySuggest: amount(row.quantitySuggest ?? row.quanitySuggest),
    price: amount(row.price),
    displayType: null,
    displayComment: row.displayComment ?? undefined,
  }),
  accuracy: 0,
};

/** Sends the displayed products of a visit. */
export const uploadDisplayData = directSend(products);
/** Like `uploadDisplayData`, but for a report in two parts, which stays open until the second one is accepted. */
export const uploadFirstDisplayData = directSend({ ...products, task: false });
