import type { ManagerMenu } from '@/storage/materials/warehouse';

export interface Warehouse {
  WareHouseId: number;
  WareHouseName: string;
}

/** The menu item of the material manager that opens a stock. */
export type StockParams = Omit<ManagerMenu, 'numberNotify'>;

interface StockFunction {
  /** Shows the first of the employee's warehouses, or the one that the user chooses. Default: the menu item's own. */
  of?: 'first' | 'chosen';
  onlyShort?: true;
  /** What is entered of each material. */
  entry?: 'damage' | 'order';
}

const functions: Record<number, StockFunction | undefined> = {
  1: { of: 'chosen' },
  2: { of: 'first', entry: 'damage' },
  3: { onlyShort: true },
  4: { of: 'chosen', entry: 'order' },
};
export const functionOf = ({ kpiId }: StockParams) => functions[kpiId] ?? {};
