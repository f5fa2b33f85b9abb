/*
 * Lists every counted group with its photos taken and needed, and makes the groups that fall short
 * stand out. The caller hands the counts over as the payload; the sheet only displays them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { type Count, isShort } from '@/photos/report/minimums';
import { space, touch } from '@/Themes/tokens';

/**
 * Registered when the module loads; `ShortSheet` can be named before its declaration because
 * function declarations are hoisted.
 */
export const showShort = registerSheet('shortPhotos', ShortSheet);

/** How many photos each group has and needs. */
function ShortSheet({ payload }: SheetProps<Count[]>) {
  const { danger, light, surface } = useColors();
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>Bạn chưa chụp đủ hình ảnh các hạng mục</SheetTitle>
      {payload.map((count) => {
        // A count may come without a group. One without a minimum shows nothing after the slash: 2
        // photos give "2/", against "2/3" where 3 are needed.
        const { code, nameVN, numberIMG } = count.group ?? {};
        const look = isShort(count) && [styles.short, { color: readable(danger, light) }];
        return (
          <View key={code} style={[styles.row, { borderColor: surface }]}>
            <AppText style={[{ flex: 1 }, look]}>{nameVN}</AppText>
            <AppText style={look}>{`${count.taken}/${numberIMG ?? ''}`}</AppText>
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.xl },
  row: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m, borderTopWidth: 1 },
  short: { fontWeight: '600', textDecorationLine: 'underline' },
});
