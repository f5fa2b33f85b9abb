import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { space } from '@/Themes/tokens';
import { StoreMessage } from './StoreMessage';
import type { StoreReport } from './storeReports';
import { useStoreReports } from './useStoreReports';

interface Params {
  dataMain: StoreReport;
  /** YYYY-MM-DD; today when it is empty. */
  date?: string;
}

/** The message about a store's day, to be changed and passed on with photos. */
export function ShopReportZalo({ navigation, route }: ScreenProps<Params>) {
  const { ShopId, ShopName } = route.params.dataMain;
  const { rows, isLoading, reload } = useStoreReports(ShopId, route.params.date);
  const hasMessage = typeof rows?.[0]?.Template === 'string';
  return (
    <Page>
      <HeaderCustom title={ShopName} leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={isLoading} />
      {!isLoading && !hasMessage && <NoRows text="Không có dữ liệu" isKnown={!!rows} onRetry={reload} />}
      {hasMessage && (
        <FormScroll contentContainerStyle={{ padding: space.l, gap: space.l }}>
          {rows.map((report) => (
            <StoreMessage key={report.ShopId} report={report} />
          ))}
        </FormScroll>
      )}
    </Page>
  );
}
