/*
 * Shows what lies behind one opened figure in a modal window with a header and a scrolling list of
 * groups. The groups are derived again from the opened row and its member names on each render.
 * The window keeps no state of its own: the parent decides whether it is visible and what it
 * holds. With nothing opened, the header has its general title and the list is empty.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { font, radius, space } from '@/Themes/tokens';
import type { Opened } from './IncentiveByEmployee';
import { type Details, detailsOf } from './tables';

interface Props {
  /** The last one stays while the window goes. */
  opened?: Opened;
  /**
   * Visibility does not follow from `opened`, which may still be set while this is already false.
   */
  isVisible: boolean;
  /**
   * The header's icon and both callbacks of the modal lead here; the parent must then clear
   * `isVisible`.
   */
  onClose: () => void;
}

/** What lies behind a figure. */
export const DetailsModal = ({ opened, isVisible, onClose }: Props) => (
  <AppModal visible={isVisible} hide={onClose} onClose={onClose}>
    <HeaderCustom title={opened?.row.employeeName || 'Incentive nhân viên'} iconLeft="times" leftFunc={onClose} />
    <ScrollView contentContainerStyle={styles.groups}>
      {opened && detailsOf(opened.row, opened.names).map((group) => <Group key={group.name} group={group} />)}
    </ScrollView>
  </AppModal>
);

function Group({ group: { title, color, figures } }: { group: Details }) {
  const colors = useColors();
  const { fill, letters } = filled(namedColor(color, colors) ?? colors.primary);
  return (
    <View>
      <AppText role="heading" style={[styles.heading, { backgroundColor: fill, color: letters }]}>
        {title}
      </AppText>
      <View style={styles.grid}>
        {figures.map(({ label, text }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server's labels may repeat
          <View key={place} style={[styles.cell, { borderColor: colors.grayLight }]}>
            <AppText style={[styles.label, { color: colors.greylight }]}>{label}</AppText>
            <AppText style={styles.value}>{text}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A cell is a quarter wide, so a fifth figure starts a new line. The free height goes between
 * label and value, which keeps the values of a line level when one label wraps.
 */
const styles = StyleSheet.create({
  groups: { gap: space.m, padding: space.m, paddingBottom: space.xxl },
  heading: { fontWeight: '700', padding: space.s, borderRadius: radius.s, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '25%',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 2,
    paddingVertical: space.s,
    paddingHorizontal: 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  label: { fontSize: font.small, textAlign: 'center' },
  value: { fontSize: font.small, fontWeight: '700', textAlign: 'center' },
});
