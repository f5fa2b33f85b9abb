import { found, get } from '../request.ts';

const warehouses = [
  { wareType: 'Kho trung tâm', wareHouseName: 'Kho Thủ Đức', wareHouseCode: 'KHO1' },
  { wareType: 'Kho bảo hành', wareHouseName: 'Kho Tân Bình', wareHouseCode: 'KHO2' },
];

export const outOfStockRequests = [get('oos/warehouse', () => found(warehouses))];
