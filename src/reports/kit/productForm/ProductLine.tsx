import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListRow } from '@/components/view/ListRow';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  index: number;
  name: string | null | undefined;
  /** Under the name, such as a code. */
  note?: string | null;
  children: ReactNode;
}

/** A product of a long list with its numbers, beside its name where there is room. */
export function ProductLine({ index, name, note, children }: Props) {
  const { greylight } = useColors();
  return (
    <ListRow style={styles.row}>
      <View style={styles.texts}>
        <AppText style={styles.name}>{`${index + 1}. ${name ?? ''}`}</AppText>
        {!!note && <AppText style={[styles.note, { color: greylight }]}>{note}</AppText>}
      </View>
      <View style={styles.fields}>{children}</View>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: space.s },
  texts: { flex: 1, minWidth: 150 },
  fields: { flexDirection: 'row', gap: space.s, marginLeft: 'auto' },
  name: { fontWeight: '600' },
  note: { fontSize: font.small },
});
