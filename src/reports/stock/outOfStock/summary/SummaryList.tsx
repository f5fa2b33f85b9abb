import { useEffect, useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import type { AreaFilterRow } from '@/storage/dashboard/DashboardAPI';
import type { AreaFilter } from '@/stores/areas/areas';
import { GroupedRows } from '../../../kit/groupedRows/GroupedRows';
import { chooseArea } from './AreaSheet';
import { DescriptionStatus } from './DescriptionStatus';
import { ItemProduct } from './ItemProduct';
import { type OOSSummaryDealerRow, type OOSSummaryProductRow, summaryOf } from './rows';
import { showStores } from './ScreenListStore';

const keys = {
  keyGroup: 'groupName',
  keyGroupName: 'groupName',
  keyTab: 'tabName',
  keyTabName: 'tabName',
  keySubTabName: '',
};

/** The products of a dealer, with the share of stores where each is out of stock. */
export function SummaryList({ navigation, route }: ScreenProps<Partial<OOSSummaryDealerRow> | undefined>) {
  const dealer = route.params ?? {};
  useStoreGivenBack();
  const [area, setArea] = useState<AreaFilter>({});
  const [choices, setChoices] = useState<AreaFilterRow[]>();
  const [status, setStatus] = useState<string>();
  const products = useLoaded(
    () => summaryOf<OOSSummaryProductRow>('PRODUCT', { ...area, ...dealer }),
    JSON.stringify(area),
  );

  const filter = async () => {
    const chosen = await chooseArea({ area, choices, onChoices: setChoices });
    setArea(chosen);
  };
  const open = (product: OOSSummaryProductRow) =>
    void showStores({ product, filter: { ...product, ...dealer, ...area }, navigation });
  return (
    <Page>
      <HeaderCustom
        title={dealer.titleGroup}
        leftFunc={() => navigation.goBack()}
        iconRight="search"
        rightFunc={() => void filter()}
      />
      <DescriptionStatus chosen={status} onChoose={setStatus} />
      <LoadingView isLoading={products.isLoading} title="Đang cập nhật dữ liệu" />
      {products.data?.length ? (
        <GroupedRows
          rows={products.data}
          keys={keys}
          id="productId"
          placeholder="Tìm kiếm sản phẩm"
          searchIn={['productName', 'productCode', 'groupName', 'tabName']}
          filter={status === undefined ? undefined : ({ highlightDescription }) => highlightDescription === status}
          allWithoutChoice
          searchesTabs
          searchOrChoice
          onChoose={products.change}
          refreshing={products.isLoading}
          onRefresh={() => void products.reload()}
          renderRow={(product, index) => <ItemProduct item={product} index={index} onPress={() => open(product)} />}
        />
      ) : (
        !products.isLoading && (
          <NoRows text="Không có dữ liệu" isKnown={!products.hasFailed} onRetry={products.reload} />
        )
      )}
    </Page>
  );
}

/** The statistics of a store make it the current store. This restores the previous one when the screen is closed. */
function useStoreGivenBack() {
  const dispatch = useAppDispatch();
  const current = useAppState((state) => state.shopinfo);
  const [before] = useState(current);
  useEffect(() => () => void dispatch(AppCreateAction.SetShopInfo(before)), [dispatch, before]);
}
