import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { radius, space } from '@/Themes/tokens';
import { type SortKind, sortKinds } from './storeSearch';

interface Payload {
  active: SortKind | undefined;
  onSort: (kind: SortKind) => void;
}

function SortSheet({ payload }: SheetProps<Payload>) {
  const { light, surface, success } = useColors();
  const [active, setActive] = useState(payload.active);
  const choose = (kind: SortKind) => {
    if (kind === active) return;
    setActive(kind);
    payload.onSort(kind);
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Lọc theo</SheetTitle>
      {(Object.keys(sortKinds) as SortKind[]).map((kind) => {
        const look =
          kind === active
            ? { backgroundColor: light, borderColor: readable(success, light) }
            : { backgroundColor: surface, borderColor: surface };
        return (
          <Press
            key={kind}
            role="radio"
            aria-checked={kind === active}
            onPress={() => choose(kind)}
            style={[styles.option, look]}
          >
            <AppText>{sortKinds[kind]}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

/** Lets the user choose the order of a list. `onSort` is called for each choice, until the user closes the sheet. */
export const chooseSort = registerSheet('storeOrder', SortSheet);

const styles = StyleSheet.create({
  sheet: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l },
  option: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderRadius: radius.s,
    borderWidth: 1,
  },
});
