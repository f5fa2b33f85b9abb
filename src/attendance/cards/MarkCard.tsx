import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { SentMark } from '@/photos/grid/SentMark';
import { font, space } from '@/Themes/tokens';
import { CardLabel, useCardSize } from './card';

interface Props {
  mark: PhotoInfo;
  onOpen: () => void;
  onResend: () => unknown;
}

/** A mark that was taken: its photo, its time, and whether the server has it. */
export function MarkCard({ mark, onOpen, onResend }: Props) {
  const { photoPath, photoType, photoTime, dataUpload } = mark;
  const time = photoTime && dayjs(String(photoTime), 'YYYYMMDDHHmmss').format('HH:mm:ss dddd DD/MM');
  const size = useCardSize();
  return (
    <View style={[size, styles.card]}>
      <PhotoTile photoPath={photoPath} label={phrase`Hình chấm công ${time}`} onPress={onOpen} style={size}>
        <View style={styles.top}>
          <CardLabel markIndex={Number(photoType)} />
          <SentMark photo={mark} />
        </View>
      </PhotoTile>
      {dataUpload === 0 && <ResendButton onPress={onResend} />}
      {!!time && (
        <View style={styles.bottom} pointerEvents="none">
          <AppText style={styles.time}>{time}</AppText>
        </View>
      )}
    </View>
  );
}

/** Covers the whole card, because a mark that has not arrived must be noticed. */
function ResendButton({ onPress }: { onPress: () => unknown }) {
  const { danger } = useColors();
  return (
    <Press aria-label="Gửi lại" onPress={() => onPress()} style={styles.resend}>
      <View style={styles.disc}>
        <Icon type="material" name="autorenew" size={48} color={danger} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  top: { flexDirection: 'row', justifyContent: 'space-between', padding: space.s },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: space.s,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  time: { color: '#fff', fontSize: font.small, fontWeight: '600', textAlign: 'center' },
  resend: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  disc: { borderRadius: 36, padding: space.m, backgroundColor: '#fff' },
});
