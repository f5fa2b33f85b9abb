import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar, toggled } from '@/components/chips/ChipBar';
import { ButtonAction } from '@/components/form/ButtonAction';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { removeDuplicate } from '@/core/format/lists';
import { searched } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { MonthPlan, MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { isSame } from '../parts/same';
import { type DayChoice, withShop } from './dayChoice';
import type { ShopOnMap } from './map/MapPlan';
import { type Settings, shopDayPlan } from './month';
import { ShopRow } from './ShopRow';

interface Props extends Pick<Settings, 'isSingleStore'> {
  plan: MonthPlan;
  choice: DayChoice;
  /** The month is locked, so only the chosen stores are listed. */
  isLocked: boolean;
  /** There is room for the list alone. */
  isLow: boolean;
  onChange: (change: Partial<DayChoice>) => void;
  onMap: (shops: ShopOnMap[]) => void;
  /** Shown under the list, beside the button for the map. */
  children: ReactNode;
}

const searchIn: (keyof MonthPlanShop)[] = ['shopName', 'shopCode', 'shopAddress', 'province'];

const shortened = (name: string) => (name.length < 20 ? name : `${name.slice(0, 16)}...`);

/** The shift of a working day, and the stores that are visited in it. */
export function ONPlan({ plan, choice, isLocked, isSingleStore, isLow, onChange, onMap, children }: Props) {
  const { code, shopIds } = choice;
  const { surface, info } = useColors();
  const [search, setSearch] = useState('');
  const visits = shopDayPlan(plan);
  const isChosen = ({ shopId }: MonthPlanShop) => shopIds.some((id) => isSame(id, shopId));
  const names = removeDuplicate(plan.shops, 'province').flatMap(({ province }) => province ?? []);
  // Provinces that were chosen for another month may have no stores in this one.
  const provinces = choice.provinces.filter((name) => names.includes(name));
  const shops = plan.shops.filter(
    (shop) => (!isLocked || isChosen(shop)) && (!provinces.length || provinces.includes(shop.province ?? '')),
  );
  const showMap = () => {
    // Chosen stores that the search hides are included, because they are part of the route on the map.
    const shown = new Set([...searched(shops, search, searchIn), ...plan.shops.filter(isChosen)]);
    onMap(plan.shops.filter((shop) => shown.has(shop)).map((shop) => ({ ...shop, inPlan: isChosen(shop) ? 1 : 0 })));
  };
  return (
    <>
      {!isLow && (
        <ChipBar
          chips={plan.shifts
            .filter(({ shiftGroup }) => shiftGroup === 'ON')
            .map(({ shiftCode, shiftName }) => ({
              id: shiftCode,
              name: shiftCode,
              note: shortened(String(shiftName ?? '')),
            }))}
          chosen={code ? [code] : []}
          color={info}
          onPress={({ id }) => onChange({ code: id === code ? null : id })}
        />
      )}
      <SearchField
        placeholder="Tìm kiếm cửa hàng..."
        value={search}
        onChange={setSearch}
        containerStyle={styles.search}
      />
      <View style={styles.list}>
        <GroupedList
          rows={shops}
          id="shopId"
          search={search}
          searchIn={searchIn}
          empty="Không tìm thấy"
          extraData={choice}
          header={
            names.length > 1 ? (
              <View role="group" aria-label="Lọc theo tỉnh">
                <AppText style={styles.label}>Lọc theo tỉnh</AppText>
                <ChipBar
                  chips={names.map((name) => ({ id: name, name }))}
                  chosen={provinces}
                  onPress={({ id }) => onChange({ provinces: toggled(provinces, id) })}
                />
              </View>
            ) : undefined
          }
          renderRow={(shop, index) => (
            <ShopRow
              shop={shop}
              number={index + 1}
              days={visits.get(String(shop.shopId)) ?? []}
              isChosen={isChosen(shop)}
              isLocked={isLocked || !!Number(shop.lockRegister)}
              onPress={() => onChange({ shopIds: withShop(shopIds, shop.shopId, { isSingleStore }) })}
            />
          )}
        />
      </View>
      <View style={styles.end}>
        <ButtonAction iconName="map" sizeView={48} backgroundColor={surface} onPress={showMap} />
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginBottom: space.s },
  label: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.l },
  list: { flex: 1 },
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
});
