import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { radius, shadow, space } from '@/Themes/tokens';

export interface BottomConfirmHandle {
  show: () => void;
  hide: () => void;
}

interface Props {
  title?: string;
  /** "Đồng ý" was pressed; the caller hides the sheet when it is done. */
  onConfirm?: () => unknown;
  ref?: Ref<BottomConfirmHandle>;
}

/** A question at the bottom of its parent, which takes no touches meanwhile. */
export function BottomConfirm({ title, onConfirm, ref }: Props) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const [shown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);
  if (!shown) return null;
  return (
    // An iPhone ignores `aria-modal` on a view, and needs its own property.
    <View role="alertdialog" aria-modal accessibilityViewIsModal style={styles.layer}>
      <View style={styles.dim} />
      <View
        style={[
          styles.sheet,
          { backgroundColor: colors.light, borderColor: colors.surface, paddingBottom: insets.bottom + space.l },
        ]}
      >
        <AppText style={styles.title}>{title}</AppText>
        <View style={styles.buttons}>
          <Button kind="danger" title="Đồng ý" onPress={() => onConfirm?.()} style={{ flex: 1 }} />
          <Button
            kind="quiet"
            title="Hủy"
            onPress={() => setShown(false)}
            style={[styles.cancel, { borderColor: colors.danger }]}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, justifyContent: 'flex-end' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)' },
  sheet: {
    margin: -1,
    padding: space.l,
    gap: space.l,
    borderWidth: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: shadow.raised,
  },
  title: { fontSize: 18, fontWeight: '700', textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: space.m },
  cancel: { flex: 1, borderWidth: 0.6, backgroundColor: 'transparent' },
});
