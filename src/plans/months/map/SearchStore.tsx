import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { StatusIcons } from '@/core/view/StatusIcons';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import { distanceTo, exactDistance } from '@/stores/list/distance';
import { usePosition } from '@/stores/list/usePosition';
import { font, space } from '@/Themes/tokens';
import { chooseSort } from './SortSheet';
import { type SortKind, searchIn, sortStores, storeFinder } from './storeSearch';

interface Params {
  shoplist: readonly MonthPlanShop[];
  /** Receives the store that is pressed. */
  callBack: (shop: MonthPlanShop) => void;
}

/** Lets the user find a store by name or distance, for the screen that opened this one. */
export function SearchStore({ navigation, route }: ScreenProps<Params>) {
  const shops = listIn<MonthPlanShop>(route.params.shoplist) ?? [];
  const { light } = useColors();
  const { top } = useSafeAreaInsets();
  const [search, setSearch] = useState('');
  const [kinds, setKinds] = useState<readonly SortKind[]>([]);
  const { position, locate } = usePosition(() => undefined);
  const field = useRef<TextInputInstance>(null);
  const begin = useEffectEvent(() => {
    field.current?.focus();
    void locate();
  });
  useEffect(() => begin(), []);

  const select = (shop: MonthPlanShop) => {
    route.params.callBack(shop);
    navigation.goBack();
  };
  return (
    <Page>
      <View style={[styles.head, { backgroundColor: light, paddingTop: top + space.s }]}>
        <StatusIcons ground={light} />
        <FormGroup
          editable
          inputRefFull={field}
          placeholder="Tìm kiếm của hàng..."
          value={search}
          handleChangeForm={setSearch}
          iconName="arrow-left"
          iconFunc={navigation.goBack}
          iconRight="filter"
          rightFunc={() =>
            void chooseSort({
              active: kinds.at(-1),
              onSort: (kind) => setKinds((known) => [...known.filter((one) => one !== kind), kind]),
            })
          }
        />
      </View>
      <GroupedList
        rows={sortStores(shops, kinds, position)}
        id="shopId"
        search={search}
        searchIn={searchIn}
        find={storeFinder}
        empty="Không tìm thấy"
        extraData={position}
        renderRow={(shop) => (
          <ShopFound
            shop={shop}
            distance={exactDistance(distanceTo(shop, position), (kilometres) => `Khoảng cách ${kilometres.trim()} Km`)}
            onPress={() => select(shop)}
          />
        )}
      />
    </Page>
  );
}

interface ShopFoundProps {
  shop: MonthPlanShop;
  distance: string;
  onPress: () => void;
}

function ShopFound({ shop, distance, onPress }: ShopFoundProps) {
  const { light, grayLight, greylight, danger } = useColors();
  const lines = [shop.address, shop.levelName, shop.shopFormat, shop.dealerName];
  return (
    <Press onPress={onPress} style={[styles.row, { backgroundColor: light, borderColor: grayLight }]}>
      <View style={styles.texts}>
        <AppText style={styles.name}>{phrase`${shop.shopCode} - ${shop.shopName}`}</AppText>
        {lines.map(
          (line, index) =>
            !!line && (
              // biome-ignore lint/suspicious/noArrayIndexKey: a line is identified by its index
              <AppText key={index} style={styles.line}>
                {line}
              </AppText>
            ),
        )}
        <AppText style={[styles.line, { color: readable(danger, light) }]}>{distance}</AppText>
      </View>
      <Icon name="chevron-right" size={14} color={greylight} />
    </Press>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: space.s, paddingBottom: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
});
