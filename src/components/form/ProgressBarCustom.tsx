import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';

interface Props {
  /** Shows the percentage itself instead of `titleName` and `titleValue`. */
  viewPercent?: boolean;
  /** A percentage. */
  progressValue?: number;
  titleName?: string;
  titleValue?: string | number;
  colorPercent?: string;
  colorValuePercent?: string;
}

export function ProgressBarCustom({
  viewPercent,
  progressValue = 0,
  titleName,
  titleValue,
  colorPercent,
  colorValuePercent,
}: Props) {
  const colors = useColors();
  const width = `${Math.min(100, Math.max(0, progressValue))}%` as const;
  return (
    <View
      role="progressbar"
      aria-valuenow={progressValue}
      aria-valuemax={100}
      style={[styles.track, { backgroundColor: colors.homebackground }]}
    >
      {viewPercent ? (
        <>
          <View style={[styles.bar, { width, height: 21, backgroundColor: colorPercent ?? colors.yellowdark }]} />
          <AppText maxFontSizeMultiplier={1} style={[styles.percent, { color: colorValuePercent ?? colors.dark }]}>
            {`${progressValue}%`}
          </AppText>
        </>
      ) : (
        <>
          <View style={styles.titles}>
            <AppText style={styles.name}>{titleName}</AppText>
            <AppText style={[styles.name, { textAlign: 'right' }]}>{titleValue}</AppText>
          </View>
          <View style={[styles.bar, { width, height: 8, backgroundColor: colors.secondary }]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '95%', alignSelf: 'center', borderRadius: 12, overflow: 'hidden' },
  bar: { borderRadius: 12 },
  percent: {
    position: 'absolute',
    left: 0,
    right: 0,
    fontSize: 13,
    lineHeight: 21,
    fontWeight: '700',
    textAlign: 'center',
  },
  titles: { flexDirection: 'row', paddingHorizontal: 8, paddingVertical: 4 },
  name: { width: '50%', fontSize: 14 },
});
