/*
 * Maps route names to functions that load a screen's module only when they are called.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  stockreport: () => require('./StockReport').StockReport,
  velmarinventory: () => require('./StockReport').VelmarInventoryReport,
  totalinventory: () => require('./TotalInventoryReport').TotalInventoryReport,
  stockoutqvz: () => require('./StockoutQVZ').StockoutQVZ,
};
