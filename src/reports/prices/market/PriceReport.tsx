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
  /** A row without any amount counts as 0, so it is complete. */
  startsFromZero?: true;
}

interface Props {
  navigation: Navigation;
  list: PriceList;
  checks: Checks<PriceFacts>;
  children: (report: VisitReport) => ReactNode;
}

/** The page of a report on the prices of a visit. Each of the two reports sends all prices of the visit. */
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
  // The prices start from the history, so it is loaded first.
  const { isLoading } = useLoaded(() => getHistoryMarketPrice(report.visit.shopId));
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading}>
      {children(report)}
    </ReportPage>
  );
}
