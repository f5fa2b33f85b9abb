/*
 * Serves today's prices of a store and the price sheets of two chains of stores. The store prices
 * are worked out from the product list on each call, rounded up to whole thousands. A chain's
 * sheet is kept in the 'dealerPrices' records under its code and day: saveDealerSheet writes it
 * there, and dealerSheets looks it up with the same key. Until a sheet has been sent, brandsOf
 * builds one to fill in.
 */
import { dayNumber } from '../clock.ts';
import { brands } from '../data/products.ts';
import { type Call, found, get, listIn, post, reply } from '../request.ts';
import type { State } from '../state.ts';

/** Today's prices of a store, of every second product. */
const historyOfStore = ({ header, world }: Call) =>
  world.products
    .filter(({ productId, price }) => Number(productId) % 2 && price)
    .map(({ productId, price }) => ({
      shopId: Number(header('shopId')),
      workDate: dayNumber(),
      productId,
      priceValue: Math.ceil(Number(price) / 1000) * 1000,
      netValue: Math.ceil(Number(price) / 1100) * 1000,
      fsmValue: 50_000,
    }));

interface DealerBrand {
  DealerCode: string;
  WorkDate: string;
  /**
   * JSON text inside the record. The list of brands is turned into JSON again in listCompetitor,
   * so a reader has to parse twice.
   */
  ListProduct: string;
}

/** The prices at chains of stores, by chain and day. */
const dealerPrices = (state: State) => state.records<DealerBrand[]>('dealerPrices');

const inputs = [
  { id: 1, name: 'Giá bán', displayType: 'price', isRequired: 1, placeholder: 'Giá' },
  { id: 2, name: 'Số lượng', displayType: 'quantity', isZero: 1, min: 1, max: 500 },
];
const notes = [
  { noteType: 'note', name: 'Ghi chú' },
  { noteType: 'ReasonPrice', name: 'Lý do', typeValue: 'selectText' },
];

/**
 * Takes the second to fourth brand, leaving out the first, with at most eight products each. Every
 * brand carries the chain and day, because saveDealerSheet has nothing else to build its key from.
 */
const brandsOf = ({ header, world }: Call, DealerCode: string): DealerBrand[] =>
  brands.slice(1, 4).map(({ id, name }) => ({
    CompetitorId: id,
    CompetitorName: name,
    DealerCode,
    WorkDate: header('workDate'),
    ListProduct: JSON.stringify(
      world.products
        .filter(({ type }) => type === id)
        .slice(0, 8)
        .map((product) => ({
          ProductId: product.productId,
          ProductCode: product.productCode,
          ProductName: product.productName,
          Category: product.category,
          CategoryName: product.categoryName,
          SubCatId: product.subCatId,
          SubCategory: product.subCategory,
          SegmentId: product.segmentId,
          Segment: product.segment,
          Type: id,
        })),
    ),
  }));

const dealerSheets = (call: Call) =>
  found(
    ['Điện máy Sài Gòn', 'Siêu thị Miền Nam'].map((dealerNameTitle, index) => {
      // The code comes from the position, CHUOI1 and then CHUOI2, and is part of the record key.
      // Swapping the names would attach sheets already sent to the other chain.
      const dealerCode = `CHUOI${index + 1}`;
      const sent = dealerPrices(call.state).get(`${dealerCode}/${call.header('workDate')}`);
      // A sent sheet replaces the built one as a whole; the two are not merged.
      return {
        dealerCode,
        dealerNameTitle,
        isUploaded: sent ? 1 : 0,
        listCompetitor: JSON.stringify(sent ?? brandsOf(call, dealerCode)),
        listInput: JSON.stringify(inputs),
        listNote: JSON.stringify(notes),
        listConfig: JSON.stringify({ isConstraintByDealer: index ? 1 : 2 }),
      };
    }),
  );

/** A sheet names its chain and day only in the records of its brands. */
const saveDealerSheet = ({ body, state }: Call<{ jsonData: string }[]>) => {
  // Only the first element of the body is read, and its jsonData holds the brands.
  const sent = listIn<DealerBrand>(body[0] ?? {}, 'jsonData');
  // WorkDate must be written just as in the workDate header of dealerSheets, or the sheet is not
  // found again. Sending once more uses the same key.
  dealerPrices(state).put(`${sent[0]?.DealerCode}/${sent[0]?.WorkDate}`, sent);
  return reply(200, 'Đã gửi giá đối thủ');
};

export const priceRequests = [
  get('history/marketprice', historyOfStore),
  get('pricereport/pricecompetitorgetlist', dealerSheets),
  post('pricereport/pricecompetitorsend', 'twice', saveDealerSheet),
];
