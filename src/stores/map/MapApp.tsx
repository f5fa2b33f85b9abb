import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { ButtonAction } from '@/components/form/ButtonAction';
import { SearchField } from '@/components/form/SearchField';
import { type MapHandle, PlaceMap } from '@/components/map';
import { finder } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { city, type MapStore, pinsOf, regionAround, regionsOf } from './places';
import { useMe } from './useMe';

interface Props<Store> {
  slist: readonly Store[] | null | undefined;
  /** Shows the store whose pin was pressed. */
  renderStore: (store: Store) => React.ReactElement;
}

const nobody: readonly never[] = [];

/** Stores on a map. The user can move it to a province, a district or the phone. */
export function MapApp<Store extends MapStore>({ slist, renderStore }: Props<Store>) {
  const stores = slist ?? nobody;
  const colors = useColors();
  const map = useRef<MapHandle>(null);
  const [search, setSearch] = useState('');
  const [province, setProvince] = useState<string>();
  const [district, setDistrict] = useState<string>();
  const [pressed, setPressed] = useState<string | number>();
  // The store is taken from the current list, because a visit replaces its row.
  const shown = pressed && stores.find(({ shopCode }) => shopCode === pressed);
  const { me, goToMe } = useMe(map);
  const whole = regionAround(stores);

  const provinces = regionsOf(stores, 'province');
  const found = finder(search);
  const inProvince = stores.filter((store) => province && store.province === province);

  const chooseProvince = (id: string) => {
    const next = id === province ? undefined : id;
    setProvince(next);
    setDistrict(undefined);
    const around = next && regionAround(stores.filter((store) => store.province === next));
    if (around) map.current?.moveTo(around.middle, 0.09);
  };
  const chooseDistrict = (id: string) => {
    setDistrict(id);
    const around = regionAround(inProvince.filter((store) => store.district === id).slice(0, 1));
    if (around) map.current?.moveTo(around.middle, 0.005);
  };

  return (
    <View style={styles.page}>
      <PlaceMap
        ref={map}
        start={whole?.middle ?? city}
        span={whole?.span}
        pins={pinsOf(stores, colors)}
        onPin={setPressed}
        me={me}
      />
      <View style={[styles.top, { backgroundColor: colors.light }]}>
        {provinces.length > 1 && (
          <SearchField nonBorder placeholder="Tìm kiếm tỉnh, thành phố" value={search} onChange={setSearch} />
        )}
        <ChipBar
          chips={provinces.filter(({ name }) => found(name))}
          chosen={province ? [province] : []}
          onPress={({ id }) => chooseProvince(id)}
        />
        {inProvince.length > 0 && (
          <ChipBar
            chips={regionsOf(inProvince, 'district')}
            chosen={district ? [district] : []}
            onPress={({ id }) => chooseDistrict(id)}
          />
        )}
      </View>
      <View style={styles.bottom} pointerEvents="box-none">
        <View style={styles.me}>
          <ButtonAction iconName="locate" sizeView={48} onPress={goToMe} />
        </View>
        {shown && renderStore(shown)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  bottom: { position: 'absolute', bottom: space.l, left: 0, right: 0 },
  me: { alignSelf: 'flex-end', paddingHorizontal: space.l },
});
