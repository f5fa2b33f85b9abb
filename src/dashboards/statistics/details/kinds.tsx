import type { ReactElement } from 'react';
import type { Level } from '@/components/list/headed';
import { ConvertDateFromInt } from '@/core/format/dates';
import { formatNumber, isValid, toCurrency } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { Cell } from '../../parts/FigureTable';
import { FigureLine, NotedLine } from '../../parts/lines';
import type { DashboardPhoto } from './photoGroups';

/** What is behind a figure: lines, photos, or both in tabs. */
export interface DetailKind<Line> {
  lines?: {
    levels: readonly Level<Line>[];
    /** Sorts the lines before they are grouped. By default, they are in the server's order. */
    sortedBy?: keyof Line;
    renderRow: (line: Line, index: number) => ReactElement;
  };
  photos?: {
    by: keyof DashboardPhoto;
    title: (first: DashboardPhoto) => string | null | undefined;
    isNoted?: boolean;
  };
  /** The titles of the two tabs. Without them, only the lines are shown, without tabs. */
  tabs?: readonly [lines: string, photos: string];
}

interface Product {
  CategoryId?: Cell;
  CategoryName?: string | null;
  ProductName?: string | null;
}
const byCategoryName: Level<Product> = { by: 'CategoryName' };
const byCategory: Level<Product> = { by: 'CategoryId', title: ({ CategoryName }) => CategoryName ?? '' };

interface Sale extends Product {
  SellDate?: Cell;
  ContactName?: Cell;
  Phone?: Cell;
  Price?: Cell;
  Quantity?: Cell;
}

export const sales: DetailKind<Sale> = {
  lines: {
    levels: [byCategory, { by: 'SellDate' }],
    renderRow: ({ Quantity, ProductName, ContactName, Phone, Price }) => (
      <NotedLine
        figure={Quantity}
        texts={[
          phrase`Sản phẩm: ${ProductName}`,
          phrase`Khách hàng: ${ContactName}`,
          phrase`Số điện thoại: ${Phone}`,
          isValid(Price) && `Giá: ${toCurrency(Price) || 0} VNĐ`,
        ]}
      />
    ),
  },
};

interface SellIn {
  DealerId?: Cell;
  DealerName?: Cell;
  Date?: Cell;
  ShopName?: Cell;
  OrderNo?: Cell;
  ProductName?: Cell;
  Price?: Cell;
  /** What the distributor pays. */
  PriceNPP?: Cell;
  OrderValue?: Cell;
}

/** A price may also be a text such as "1,500,000". */
const hasPrice = (price: Cell) => isValid(price) && Number(price) !== 0;

export const sellIn: DetailKind<SellIn> = {
  lines: {
    levels: [{ by: 'DealerId', title: ({ DealerName }) => phrase`Nhà phân phối: ${DealerName}` }, { by: 'Date' }],
    renderRow: ({ OrderValue, ShopName, OrderNo, ProductName, Price, PriceNPP }) => (
      <NotedLine
        figure={OrderValue}
        texts={[
          phrase`Cửa hàng: ${ShopName}`,
          phrase`Số hoá đơn: ${OrderNo}`,
          phrase`Sản phẩm: ${ProductName}`,
          hasPrice(Price) && `Giá: ${formatNumber(Price, ',')}`,
          hasPrice(PriceNPP) && `Giá NPP: ${formatNumber(PriceNPP, ',')}`,
        ]}
      />
    ),
  },
};

export const outOfStock: DetailKind<Product & { OOS?: Cell }> = {
  lines: {
    levels: [byCategory],
    renderRow: ({ ProductName, OOS }, index) => (
      <FigureLine text={`${index + 1}. ${ProductName ?? ''}`} figure={isOn(OOS) && 'Hết hàng'} isAlarming={isOn(OOS)} />
    ),
  },
};

export const stock: DetailKind<Product & { Stock?: Cell }> = {
  lines: {
    levels: [byCategoryName],
    renderRow: ({ ProductName, Stock }) => <FigureLine text={ProductName} figure={Stock} />,
  },
};

const byType = { by: 'photoType', title: ({ photoType }: DashboardPhoto) => photoType } as const;

export const stockTargets: typeof stock = { ...stock, photos: byType, tabs: ['Số liệu', 'Hình ảnh'] };

interface BrandDisplay {
  categoryId?: Cell;
  category?: string | null;
  competitorId?: Cell;
  competitorName?: string | null;
  refName?: Cell;
  display?: Cell;
}

export const otherBrands: DetailKind<BrandDisplay> = {
  lines: {
    sortedBy: 'categoryId',
    levels: [
      { by: 'categoryId', title: ({ category }) => category ?? '' },
      { by: 'competitorId', title: ({ competitorName }) => competitorName ?? '' },
    ],
    renderRow: ({ refName, display }) => <FigureLine text={refName} figure={display} />,
  },
  photos: byType,
  tabs: ['số liệu', 'Hình Ảnh'],
};

interface Promotion extends Product {
  FromDate?: Cell;
  ToDate?: Cell;
  Content?: Cell;
}

export const promotions: DetailKind<Promotion> = {
  lines: {
    levels: [byCategoryName],
    renderRow: ({ FromDate, ToDate, Content }, index) => (
      <NotedLine
        texts={[phrase`Từ ngày ${FromDate} - Đến ngày ${ToDate}`, phrase`${index + 1}. Nội dung CTKM: ${Content}`]}
      />
    ),
  },
  photos: { by: 'guiid', title: ({ photoNote }) => photoNote },
  tabs: ['số liệu', 'Hình Ảnh'],
};

export const issues: DetailKind<object> = {
  photos: {
    by: 'photoDate',
    title: ({ photoDate }) => ConvertDateFromInt(photoDate, 'YYYYMMDD', 'YYYY-MM-DD'),
    isNoted: true,
  },
  tabs: ['', 'Hình ảnh báo cáo'],
};
