import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { type MapHandle, type Place, PlaceMap } from '@/components/map';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import { regionAround } from '@/stores/map/places';
import { useMe } from '@/stores/map/useMe';
import { space } from '@/Themes/tokens';
import { outlineOf, placed } from './shopPlaces';

/** `inPlan` is 1 for a store of the day. */
export type ShopOnMap = MonthPlanShop & { inPlan: number };

/** The middle of the map if no store has a position. */
const centre: Place = { latitude: 10.7880143, longitude: 106.6984652 };
/** Degrees that show the streets around a store. */
const street = 0.005;

/** A map with the stores of a day among the others. Nothing can be changed there. */
export function MapPlan({ navigation, route }: ScreenProps<{ shops: readonly ShopOnMap[] }>) {
  const shops = listIn<ShopOnMap>(route.params.shops) ?? [];
  const { info, danger, primary, light } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const { me, goToMe } = useMe(map);

  const shown = placed(shops);
  const planned = shown.filter(({ inPlan }) => inPlan === 1);
  const last = planned.at(-1);
  const around = regionAround(planned.length ? planned : shown);

  const [found, setFound] = useState<{ place: Place; time: number }>();
  const showFound = (shop: MonthPlanShop) => {
    const [place] = placed([shop]);
    if (place) setFound({ place, time: Date.now() });
    else ToastError('Cửa hàng này chưa có vị trí trên bản đồ');
  };
  return (
    <Page>
      <PlaceMap
        // The search covers the map, and Android shows a covered map again as it was. So a new one starts at the store.
        key={found?.time}
        ref={map}
        start={found?.place ?? around?.middle ?? centre}
        span={found ? street : (around?.span ?? street)}
        pins={shown.map((shop) => ({
          id: String(shop.shopId),
          latitude: shop.latitude,
          longitude: shop.longitude,
          title: shop.shopName ?? '',
          description: shop.address ?? '',
          color: shop.inPlan === 1 ? info : danger,
        }))}
        line={outlineOf(planned)}
        me={me}
      />
      <View style={[styles.top, { top: top + space.s }]}>
        <Button
          kind="quiet"
          icon="map-marker-alt"
          title="Tìm cửa hàng..."
          onPress={() => navigation.navigate('searchshop', { shoplist: shops, callBack: showFound })}
        />
      </View>
      <View style={[styles.buttons, { marginBottom: bottom }]}>
        <ButtonAction iconName="close" iconColor={readable(danger, light)} sizeView={48} onPress={navigation.goBack} />
        <ButtonAction iconName="locate" iconColor={readable(primary, light)} sizeView={48} onPress={goToMe} />
        {last && (
          <ButtonAction
            iconName="navigate"
            iconColor={readable(info, light)}
            sizeView={48}
            onPress={() => map.current?.moveTo(last, street)}
          />
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', left: space.l, right: space.l },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: space.xl,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space.xl,
  },
});
