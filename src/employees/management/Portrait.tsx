import { StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import type { ManagedEmployee } from '@/storage/employee/Employee';

interface Props {
  employee: Pick<ManagedEmployee, 'photo' | 'shortName' | 'fisrtName'>;
  size: number;
  /** The background of the initials, which a photo covers. */
  color: string;
}

export function Portrait({ employee: { photo, shortName, fisrtName }, size, color }: Props) {
  const { fill, ink } = filled(color);
  return (
    <View aria-hidden style={[styles.disc, { width: size, height: size, backgroundColor: fill }]}>
      <AppText maxFontSizeMultiplier={1} style={{ fontSize: size * 0.4, fontWeight: '700', color: ink }}>
        {shortName || String(fisrtName ?? '').charAt(0)}
      </AppText>
      {!!photo && <PhotoImage photoPath={photo} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 999, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
