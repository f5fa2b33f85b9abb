/*
 * Shows a round button that opens a notice with the trips that another trip replaces. The caller
 * passes the parsed trips and leaves this component out when there are none. The only state is
 * whether the notice is open; the button sets it and the notice's own handler clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { doneAnimation } from '@/components/animation/animations';
import { Icon } from '@/components/icon/Icon';
import { ModalNotify } from '@/components/notice/ModalNotify';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { radius, space, touch } from '@/Themes/tokens';
import { ItemView } from '../parts/ItemView';
import { nameOf } from '../parts/names';

interface Props {
  /**
   * Each `workingScheduleId` serves as a React key, so it must be unique within the list. The
   * caller may have set `provinceList` to null, which changes what `nameOf` has to work with.
   */
  trips: readonly BusinessTripRow[];
  /** The replacement is confirmed. */
  isConfirmed: boolean;
}

/** A button that shows the trips that another one replaces. */
export function ReplacedTrips({ trips, isConfirmed }: Props) {
  const { primary, surface, green } = useColors();
  // The two colours belong together: `fill` is the disc and `ink` the icon on it. Replace them as
  // a pair, or the icon may become hard to see.
  const { fill, ink } = filled(primary);
  // The notice is mounted only while this is true, which is why its `visible` is constant. Closing
  // it removes the list, and the next opening mounts it anew.
  const [isOpen, setOpen] = useState(false);
  // `isConfirmed` applies to the replacement as a whole, so either every trip gets the mark or
  // none does.
  const list = (
    <View style={styles.list}>
      {trips.map((trip) => (
        <View key={trip.workingScheduleId} style={[styles.trip, { backgroundColor: surface }]}>
          <View style={styles.name}>
            <ItemView iconName="plane-departure" value={nameOf(trip)} />
          </View>
          {isConfirmed && <Animation source={doneAnimation} loop={false} color={green} style={styles.mark} />}
        </View>
      ))}
    </View>
  );
  return (
    <>
      <Press aria-label="Chuyến được thay thế" onPress={() => setOpen(true)} style={styles.button}>
        <View style={[styles.disc, { backgroundColor: fill }]}>
          <Icon name="exchange-alt" size={14} color={ink} />
        </View>
      </Press>
      {isOpen && <ModalNotify visible titleConfirm="Đóng" handleVisibleModal={() => setOpen(false)} messager={list} />}
    </>
  );
}

/**
 * The drawn disc has its own size, while the button around it uses `touch`. The disc can be
 * resized without changing the area that reacts to a tap.
 */
const disc = 32;
const styles = StyleSheet.create({
  button: { width: touch, height: touch, alignItems: 'flex-end' },
  disc: { width: disc, height: disc, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  list: { alignSelf: 'stretch', gap: space.s },
  trip: { flexDirection: 'row', alignItems: 'center', padding: space.m, borderRadius: radius.m },
  name: { flex: 1 },
  mark: { width: 25, height: 25 },
});
