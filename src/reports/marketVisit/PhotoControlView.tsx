/*
 * Shows a row with a camera button, while the form is open, and an album button with the number of
 * photos. The row is also the place of the fault named "photos": its ref goes to useFaultMark and
 * the style that comes back is put on it. Pressing the camera ends that mark and then runs the
 * caller's onShoot through useBusy.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { radius, space } from '@/Themes/tokens';

interface Props {
  count: number;
  isOpen: boolean;
  onShoot: () => Promise<unknown>;
  onAlbum: () => void;
}

/** The photos of a line: the way to new ones, while the form is open, and to those that there are. */
export function PhotoControlView({ count, isOpen, onShoot, onAlbum }: Props) {
  const [, run] = useBusy();
  const row = useRef<View>(null);
  const fault = useFaultMark('photos', row);
  // The mark ends as soon as the user sets out to take a photo, without waiting for the result of
  // onShoot.
  const shoot = () => {
    fault.end();
    void run(onShoot);
  };
  // The album button does not depend on isOpen, so the photos of a closed form can still be looked
  // at.
  return (
    <View ref={row} style={[styles.row, fault.edge]}>
      {isOpen && <PhotoButton icon="camera" label="Chụp hình" onPress={shoot} />}
      <PhotoButton icon="image" label={`Hình ảnh (${count})`} count={count} onPress={onAlbum} />
    </View>
  );
}

interface ButtonProps {
  icon: string;
  label: string;
  /**
   * Left out for the camera button. A count of 0 is still drawn, because the test is for undefined
   * and not for a falsy value.
   */
  count?: number;
  onPress: () => void;
}

/**
 * The label is given for accessibility and is not drawn; what one sees is the icon and the count.
 * A button takes a fifth of the window, so 80 in a window 400 wide.
 */
function PhotoButton({ icon, label, count, onPress }: ButtonProps) {
  const { width } = useWindowDimensions();
  const { surface, yellow } = useColors();
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { width: width / 5, backgroundColor: surface },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Icon name={icon} size={22} color={yellow} />
      {count !== undefined && <AppText style={styles.count}>{count}</AppText>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderRadius: radius.m,
  },
  count: { fontWeight: '700' },
});
