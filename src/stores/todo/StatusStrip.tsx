import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { ListRow } from '@/storage/queries/masterLists';
import { radius, space, touch } from '@/Themes/tokens';

interface Props {
  status: ListRow;
  count?: number;
  /** Shown at the end. */
  action?: ReactNode;
}

/** The heading over the tasks of a status. */
export function StatusStrip({ status, count, action }: Props) {
  const { primary, white } = useColors();
  return (
    <View style={[styles.strip, { backgroundColor: readable(status.isColor || primary, white) }]}>
      <AppText role="heading" style={[styles.name, { color: white }]}>
        {status.name}
      </AppText>
      {count !== undefined && <AppText style={{ color: white }}>{count}</AppText>}
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.s,
  },
  name: { flex: 1, fontWeight: '700' },
});
