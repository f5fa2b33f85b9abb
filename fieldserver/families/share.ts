/*
 * Prepares what employees share about a day in their stores. storeMessages groups the day's
 * reports by store and gives each store its photos and an HTML message, while dayCards starts from
 * the employee's own stores and gives each a card, even without a report. Both take their reports
 * from reportsOn, which joins the fixed reports of colleagues with those saved in the state.
 */
import { dayText } from '../clock.ts';
import { reportsOfColleagues } from '../data/colleagues.ts';
import { titleOf } from '../data/menus.ts';
import type { StoreRow } from '../data/stores.ts';
import { type Call, found, get } from '../request.ts';
import { type Report, reports } from './upload.ts';

/**
 * A shopId of 0 lets the reports of all stores through, which is what a missing number in the
 * header comes to. Reports without a positive store or report id are left out.
 */
const reportsOn = ({ state, world }: Call, day: number, shopId: number) =>
  [...reportsOfColleagues(world.stores), ...reports(state).all()].filter(
    (one) => one.reportDate === day && one.shopId > 0 && one.reportId > 0 && (!shopId || one.shopId === shopId),
  );

/** The picture of the store, then what its reports show. */
const photoList = (sent: Report[], imageUrl: string | null | undefined) =>
  [{ photoPath: imageUrl, photoType: 'Overview' }, ...sent.flatMap(({ photos }) => photos)]
    .filter(({ photoPath }) => photoPath)
    .map(({ photoPath, photoType }, index) => ({ PhotoID: index + 1, PhotoType: photoType, PhotoPath: photoPath }));

/** Returns the message to share about a store's day, as HTML. */
const messageOf = (day: number, { shopName, address }: Partial<StoreRow>, sent: Report[]) => `
  <p><b>${shopName}</b><br>${address}</p>
  <p>Ng&agrave;y ${dayText(day)}:</p>
  <ul>${sent.map(({ reportId, photos }) => `<li>${titleOf(reportId)}: ${photos.length} h&igrave;nh</li>`).join('')}</ul>`;

/** Returns the stores with a report of a day, each with a message to share; undefined if there are none. */
const storeMessages = (call: Call) => {
  const { header, world } = call;
  const day = Number(header('workDate'));
  // Map.groupBy keeps the order in which the keys first appear, so the stores come in the order of
  // their first report, those of colleagues before uploaded ones.
  const sent = Map.groupBy(reportsOn(call, day, Number(header('shopId'))), ({ shopId }) => shopId);
  const rows = [...sent].map(([shopId, list]) => {
    // The empty object keeps the lines below from throwing when the store of a report is not in
    // the world.
    const store: Partial<StoreRow> = world.stores.find((one) => one.shopId === shopId) ?? {};
    // photoList drops entries without a path before it numbers the rest, so PhotoID starts at 1
    // and has no gaps even if the store has no picture.
    return {
      ShopId: shopId,
      ShopName: store.shopName,
      ShopCode: store.shopCode,
      ShopAddress: store.address,
      PhotoList: JSON.stringify(photoList(list, store.imageUrl)),
      Template: messageOf(day, store, list),
      Config: { ConstrainImage: 1, Image: 2 },
    };
  });
  return rows.length ? rows : undefined;
};

/** A card for each of the day's stores. */
const dayCards = (call: Call) => {
  const { header, employee, world } = call;
  const day = Number(header('reportDate'));
  // The start depends on the store, so stores differ but each gets the same products on every
  // call. Store 101 starts at index 1 (101 % 50), and a count of 3 takes the products at 1, 2 and
  // 3.
  const productsOf = (shopId: number, count: number) => world.products.slice(shopId % 50).slice(0, count);
  const cards = world.storesOf(employee.employeeId).map(({ shopId, shopName, shopCode }) => ({
    workDate: dayText(day),
    shopInfo: shopName,
    pgName: employee.employeeName,
    managerName: 'Trần Quốc Bảo',
    shopCode,
    summary: `Đã gửi ${reportsOn(call, day, shopId).length} báo cáo`,
    sellOut: JSON.stringify(
      productsOf(shopId, 3).map(({ productName }, index) => ({ Product: `${productName}: ${index + 1}` })),
    ),
    oos: JSON.stringify(
      productsOf(shopId, 5).map(({ category, productCode }) => ({ Category: category, ProductCode: productCode })),
    ),
  }));
  return found(cards);
};

export const shareRequests = [get('employee/reportzalo', storeMessages), get('dashboard/shareinfo', dayCards)];
