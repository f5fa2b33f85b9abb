import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { type CamOption, zoomBy } from './options';

export const changeSettings = registerSheet('settings', CameraSettings);

const flashModes = [
  ['auto', 'Tự động'],
  ['off', 'Tắt'],
  ['on', 'Bật'],
] as const;

/** Flash and zoom. Each choice takes effect at once. */
function CameraSettings({ payload }: SheetProps<{ option: CamOption; change: (part: Partial<CamOption>) => void }>) {
  const [{ flashMode, zoom }, setOption] = useState(payload.option);
  const change = (part: Partial<CamOption>) => {
    setOption((known) => ({ ...known, ...part }));
    payload.change(part);
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Đèn flash</SheetTitle>
      <View style={styles.choices}>
        {flashModes.map(([mode, title]) => (
          <Button
            key={mode}
            title={title}
            chosen={mode === flashMode}
            onPress={() => change({ flashMode: mode })}
            style={styles.choice}
          />
        ))}
      </View>
      <SheetTitle>Phóng to/thu nhỏ</SheetTitle>
      <View style={styles.choices}>
        <Button title="Mặc định" chosen={!zoom} onPress={() => change({ zoom: 0 })} style={styles.choice} />
        <Button
          title="Phóng to"
          kind="quiet"
          disabled={zoom === 1}
          onPress={() => change({ zoom: zoomBy(zoom, 1) })}
          style={styles.choice}
        />
        <Button
          title="Thu nhỏ"
          kind="quiet"
          disabled={zoom === 0}
          onPress={() => change({ zoom: zoomBy(zoom, -1) })}
          style={styles.choice}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.xl, gap: space.s },
  choices: { flexDirection: 'row', gap: space.s, paddingBottom: space.l },
  choice: { flex: 1, paddingHorizontal: space.xs },
});
