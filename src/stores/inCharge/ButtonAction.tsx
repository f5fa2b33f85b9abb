/*
 * Turns the JSON list in a store's `dataConfig` into a row of buttons. An entry gets a button if
 * its code is a key of `TYPE`, and others are skipped. A press passes the store and the code to
 * `handlerPressButton`, which decides what happens.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import type { Palette } from '@/Themes/palettes';
import { space } from '@/Themes/tokens';
import type { StoreInCharge } from './storeInCharge';

/** The quick actions at a store, with the titles and colours for entries that have none. */
const TYPE = {
  INSTORE_SHARE: { title: '', color: 'redgray' },
  SHOW_DASHBOARD: { title: 'Thống kê', color: 'info' },
  SELLOUT: { title: 'Thêm số bán', color: 'redgray' },
  SHOW_SUMMARY: { title: 'Xem tổng', color: 'primary' },
  UPDATE_INFO: { title: 'Cập nhật thông tin', color: 'redgray' },
  PHOTO_DISPLAY: { title: 'Hình trưng bày', color: 'primary' },
  ANOTHER_ROUTE: { title: 'Báo cáo', color: 'primary' },
} satisfies Record<string, { title: string; color: keyof Palette }>;
/**
 * Follows the keys of `TYPE`. A new key there is enough to give its entries a button, so the
 * handler must know it too.
 */
export type ActionCode = keyof typeof TYPE;

interface StoreActionEntry {
  id: number;
  code: string;
  name?: string | null;
  color?: string | null;
}

interface Props {
  itemStore: StoreInCharge;
  handlerPressButton: (store: StoreInCharge, code: ActionCode) => unknown;
}

/**
 * Looks at own keys only, so a code such as 'toString' isn't taken for an action.
 */
const isKnown = (code: string): code is ActionCode => Object.hasOwn(TYPE, code);

/** The buttons for the actions that the server offers at a store. */
export function ButtonAction({ itemStore, handlerPressButton }: Props) {
  const colors = useColors();
  const actions = listIn<StoreActionEntry>(itemStore.dataConfig) ?? [];
  // An empty name or colour falls back as null does: 'SELLOUT' with the name '' reads 'Thêm số
  // bán'. The key joins id and code, so entries may share an id if their codes differ.
  return (
    <View style={styles.actions}>
      {actions.map(
        ({ id, code, name, color }) =>
          isKnown(code) && (
            <Button
              key={`${id} ${code}`}
              title={name || TYPE[code].title}
              color={color || colors[TYPE[code].color]}
              onPress={() => handlerPressButton(itemStore, code)}
            />
          ),
      )}
    </View>
  );
}

/**
 * The reversed row puts the first entry at the right.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: space.s, paddingTop: space.s },
});
