import type { Checks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { uuid } from '@/platform/uuid';
import type { NewOrder } from '@/storage/materials/materials';

/** Material that can be ordered. The server's other members become part of the order, too. */
export interface OrderItem {
  POPId: number;
  POPName: string | null;
  Image: string | null;
  /** What the warehouse has: no more can be ordered. */
  Quantity: number | null;
  QuantityMyHouse: number | null;
  WareHouseId: number | null;
  /** The ordered quantity. A 0 that the user enters becomes null. */
  UserInput?: number | null;
  QuantityEdit?: number | null;
}

export interface Delivery {
  address: string;
  note: string;
}

export const isOrdered = ({ UserInput }: OrderItem) => Number(UserInput) > 0;

export const orderChecks: Checks<Delivery> = [
  ({ address }) => address.length < 5 && { text: 'Địa chỉ nhận hàng quá ngắn (tối thiểu 5 kí tự)!' },
];

export const newOrder = (
  lines: readonly OrderItem[],
  { address, note }: Delivery,
  EmployeeId: number | undefined,
): NewOrder => ({
  WorkDate: today(),
  EmployeeId,
  WarehouseId: lines[0]?.WareHouseId,
  Step: 1,
  Status: 'SEND',
  GuiId: uuid(),
  Content: JSON.stringify(lines),
  Note: note,
  AddressLine: address,
});
