import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { ListRow } from '@/components/view/ListRow';
import { isValid } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { StorePicture } from '@/stores/list/StorePicture';
import { font, radius, space } from '@/Themes/tokens';
import type { EmployeeStoreRow } from './choice';

interface Props {
  store: EmployeeStoreRow;
  /** Whether the store is ticked; undefined if it cannot be. */
  isTicked?: boolean;
  onPress?: () => unknown;
  /** Shown at the end of the row. */
  children?: ReactNode;
}

export function StoreCard({ store, isTicked, onPress, children }: Props) {
  const { success, dark, light, greylight } = useColors();
  const { width } = useWindowDimensions();
  const facts = [
    isValid(store.level) && store.levelName,
    isValid(store.totalLastDate) && store.totalText,
    isValid(store.totalMTD) && store.totalMTDText,
  ];
  return (
    <ListRow>
      <Press
        role={isTicked === undefined ? 'button' : 'checkbox'}
        aria-checked={isTicked}
        disabled={!onPress}
        onPress={onPress}
        style={styles.store}
      >
        <StorePicture imageUrl={store.imageUrl} style={[styles.picture, { width: width / 4, height: width / 4 }]} />
        <View style={styles.texts}>
          <AppText style={styles.name}>{store.shopName}</AppText>
          <AppText style={[styles.text, { color: greylight }]}>{store.addressVN}</AppText>
          {facts.map(
            (fact, index) =>
              !!fact && (
                // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
                <AppText key={index} style={styles.text}>
                  {fact}
                </AppText>
              ),
          )}
        </View>
        {isTicked !== undefined && (
          <Icon
            type="ionicon"
            name={isTicked ? 'checkmark-circle' : 'ellipse-outline'}
            size={28}
            color={isTicked ? readable(success, light) : dark}
          />
        )}
      </Press>
      {children}
    </ListRow>
  );
}

const styles = StyleSheet.create({
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { borderRadius: radius.s },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '700' },
  text: { fontSize: font.small },
});
