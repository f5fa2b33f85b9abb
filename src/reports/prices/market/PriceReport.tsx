import type { ReactNode } from 'react';
import type { Checks } from '@/core/checks/checks';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { useLoaded } from '@/core/view/useLoaded';
import {
  getHistoryMarketPrice,
  getListUpload_MarketPrice,
  type MarketPriceItem,
  type PricedBrand,
} from '@/storage/prices/marketPrices';
import { uploadMarketPrice } from '@/storage/prices/uploadMarketPrice';
import type { ReportVisit } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { isBare, type PriceFacts, type priceFields } from './amounts';

/** What a report on prices asks for. */
export interface PriceList {
  brands: () => Promise<PricedBrand[]>;
  items: (visit: ReportVisit) => Promise<MarketPriceItem[]>;
  fields: typeof priceFields;
  /** A product without any amount costs 0. */
  startsFromZero?: true;
}

interface Props {
  navigation: Navigation;
  list: PriceList;
  checks: Checks<PriceFacts>;
  children: (report: VisitReport) => ReactNode;
}

/** A report on the prices of a visit, with its way out. Both reports send all prices. */
export function PriceReport({ navigation, list: { brands, items, fields, startsFromZero }, checks, children }: Props) {
  const report = useVisitReport<PriceFacts>({
    async read({ visit }) {
      const flags = Object.fromEntries(fields.map(({ displayType }) => [displayType, 1]));
      const unfinished = await getListUpload_MarketPrice(visit, flags);
      return {
        brands: await brands(),
        items: await items(visit),
        unfinished: startsFromZero ? unfinished.filter((row) => !isBare(row)) : unfinished,
        fields,
        visit,
      };
    },
    checks,
    send: (_, { visit }) => uploadMarketPrice(visit, (text, accepted) => (accepted ? alertNotify : alertError)(text)),
  });
  // The prices start from it.
  const { isLoading } = useLoaded(() => getHistoryMarketPrice(report.visit.shopId));
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading}>
      {children(report)}
    </ReportPage>
  );
}
