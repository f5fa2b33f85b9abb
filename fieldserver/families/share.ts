import { dayText } from '../clock.ts';
import type { StoreRow } from '../data/stores.ts';
import { type Call, found, get } from '../request.ts';
import type { State } from '../state.ts';
import { type Report, reports } from './upload.ts';

const reportsOn = (state: State, day: number, shopId: number) =>
  reports(state)
    .all()
    .filter((one) => one.reportDate === day && one.shopId > 0 && (!shopId || one.shopId === shopId));

const photoList = (sent: Report[]) =>
  sent
    .flatMap(({ photos }) => photos)
    .map(({ photoPath, photoType }, index) => ({ PhotoID: index + 1, PhotoType: photoType, PhotoPath: photoPath }));

/** The stores with a report of a day, each with a message to share; nothing when there is none. */
const storeMessages = ({ header, state, world }: Call) => {
  const day = Number(header('workDate'));
  const sent = Map.groupBy(reportsOn(state, day, Number(header('shopId'))), ({ shopId }) => shopId);
  const rows = [...sent].map(([shopId, list]) => {
    const { shopName, shopCode, address } = world.stores.find((one) => one.shopId === shopId) ?? ({} as StoreRow);
    return {
      ShopId: shopId,
      ShopName: shopName,
      ShopCode: shopCode,
      ShopAddress: address,
      PhotoList: JSON.stringify(photoList(list)),
      Template: `<p><b>${shopName}</b></p><p>Ngày ${dayText(day)}: đã gửi ${list.length} báo cáo.</p>`,
      Config: { ConstrainImage: 1, Image: 1 },
    };
  });
  return rows.length ? rows : undefined;
};

/** A card for each of the day's stores. */
const dayCards = ({ header, employee, state, world }: Call) => {
  const day = Number(header('reportDate'));
  const cards = world.storesOf(employee.employeeId).map(({ shopId, shopName, shopCode }) => ({
    workDate: dayText(day),
    shopInfo: shopName,
    pgName: employee.employeeName,
    managerName: 'Trần Quốc Bảo',
    shopCode,
    summary: `Đã gửi ${reportsOn(state, day, shopId).length} báo cáo`,
    sellOut: '[]',
    oos: JSON.stringify(
      world.products.slice(0, 2).map(({ category, productCode }) => ({ Category: category, ProductCode: productCode })),
    ),
  }));
  return found(cards);
};

export const shareRequests = [get('employee/reportzalo', storeMessages), get('dashboard/shareinfo', dayCards)];
