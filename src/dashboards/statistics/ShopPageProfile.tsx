import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { ShopProfile } from './ShopProfile';

/** A screen with the statistics of the current store. */
export function ShopPageProfile({ navigation }: ScreenProps) {
  const shopName = useAppState((state) => state.shopinfo?.shopName);
  return (
    <Page>
      <HeaderCustom title={shopName} leftFunc={() => navigation.goBack()} />
      <ShopProfile navigation={navigation} />
    </Page>
  );
}
