import type { ManagerMenu } from '@/storage/materials/warehouse';

export interface Warehouse {
  WareHouseId: number;
  WareHouseName: string;
}

/** The function of the manager that opens a stock. */
export type StockParams = Omit<ManagerMenu, 'numberNotify'>;

interface StockFunction {
  /** It shows the first of the employee's warehouses, or the one that is chosen of them. */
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
