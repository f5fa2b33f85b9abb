import { dayjs } from '@/core/format/dates';
import { toCurrency } from '@/core/format/numbers';
import type { Sale } from '@/storage/sellOut/sales';
import { enteredValue } from '@/storage/visitRows/entered';

export const isNoSale = ({ productCode }: Sale) => productCode === 'NOSELL';

const joined = (values: unknown[], by = ' ') => values.filter((value) => enteredValue(value) !== null).join(by);

/** The lines that the list shows of a sale. */
export function linesOf(sale: Sale): string[] {
  const { price, serial, IMEI2, subcategory, segment } = sale;
  const day = dayjs(sale.reportDate ? String(sale.reportDate) : undefined).format('YYYY-MM-DD');
  return [
    joined([sale.division, sale.productCode, sale.productName]),
    Number(price) > 0 && `Giá bán ${toCurrency(price)} VND`,
    joined([joined([sale.category, subcategory]), segment], '/'),
    serial && `IMEI: ${serial}`,
    IMEI2 && `IMEI2: ${IMEI2}`,
    `Khách hàng ${joined([sale.customer, sale.address, sale.phone, sale.sellComment, day])}`,
  ].filter((line) => !!line) as string[];
}
