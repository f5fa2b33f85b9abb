import { dayjs } from '@/core/format/dates';
import type { OnlineSellOut, OnlineSellOutRow, SaleDetail } from '@/storage/sellOut/SelloutAPI';

/** The request that deletes a sale. Its day is always today, not the day of the sale. */
export function deletionOf(sale: OnlineSellOutRow, shopId: OnlineSellOut['ShopId']): OnlineSellOut {
  const detail: SaleDetail = {
    ProductId: sale.productId,
    ProductCode: sale.productCode,
    Quantity: 1,
    CustName: sale.contactName,
    CustPhone: sale.phone,
    CustAddress: sale.address,
    Note: sale.note,
    IMEI1: sale.imeI1,
    Id: sale.id,
    IsDelete: 1,
  };
  return {
    ShopId: shopId,
    SellDate: dayjs().format('YYYY-MM-DD'),
    Details: JSON.stringify([detail]),
    Photos: sale.customerInfo ?? '',
  };
}
