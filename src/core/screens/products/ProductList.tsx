import { FlatList, StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { space } from '@/Themes/tokens';
import { BrandSection } from './BrandSection';
import { showProducts } from './ProductSheet';
import { useCatalogue } from './useCatalogue';

/** The downloaded products, by brand and category; pulling the list down fetches them again. */
export function ProductList({ navigation }: ScreenProps) {
  const { brands, isLoading, reload } = useCatalogue();
  return (
    <Page>
      <HeaderCustom title="Danh sách sản phẩm" leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu sản phẩm" />
      <FlatList
        data={brands}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <BrandSection brand={item} onPress={showProducts} />}
        ListEmptyComponent={isLoading ? undefined : <EmptyState text="Chưa có sản phẩm" />}
        refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: space.xl },
});
