import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { font, space } from '@/Themes/tokens';
import { type OOSSummaryDealerRow, summaryOf } from './rows';

/** How many stores and products of each dealer are out of stock. */
export function SummaryGroup({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const dealers = useLoaded(() => summaryOf<OOSSummaryDealerRow>('DEALER', {}));
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={dealers.isLoading && !dealers.data} title="Đang cập nhật dữ liệu" />
      {dealers.data?.length ? (
        <GroupedList
          rows={dealers.data}
          refreshing={dealers.isLoading}
          onRefresh={() => void dealers.reload()}
          header={<View style={{ height: space.l }} />}
          renderRow={(dealer) => (
            <Dealer dealer={dealer} onPress={() => navigation.navigate('summaryooslist', dealer)} />
          )}
        />
      ) : (
        !dealers.isLoading && <NoRows text="Không có dữ liệu" isKnown={!dealers.hasFailed} onRetry={dealers.reload} />
      )}
    </Page>
  );
}

const Dealer = ({ dealer, onPress }: { dealer: OOSSummaryDealerRow; onPress: () => void }) => (
  <Card onPress={onPress} style={styles.card}>
    <AppText style={styles.name}>{dealer.dealerName}</AppText>
    <AppText>{`${dealer.titleShopOOS ?? ''}: ${dealer.shopOOS ?? ''}/${dealer.totalShopHCP ?? ''}`}</AppText>
    <AppText>{`${dealer.titleProductOOS ?? ''} ${dealer.productOOS ?? ''}`}</AppText>
  </Card>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginHorizontal: space.l, marginBottom: space.m },
  name: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
});
