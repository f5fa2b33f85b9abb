import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, space } from '@/Themes/tokens';
import { textIn } from './rules';
import { usePortrait } from './usePortrait';
import type { Profile } from './useProfile';

const size = 112;

/** The employee's photo, which can be changed, with the name and the role. */
export function Portrait({ profile }: { profile: Profile }) {
  const { accent, surface, greylight } = useColors();
  const { photoPath, isWaiting, ...portrait } = usePortrait(profile);
  const { record, isBusy } = profile;
  return (
    <View style={styles.head}>
      <View>
        <Press
          aria-label="Xem ảnh đại diện"
          disabled={!photoPath}
          onPress={() => viewPhotos([{ photoPath }])}
          style={[styles.disc, { backgroundColor: surface }]}
        >
          {photoPath ? (
            <PhotoImage photoPath={photoPath} style={StyleSheet.absoluteFill} />
          ) : (
            <AppText style={[styles.initials, { color: accent }]}>{textIn(record.shortName)}</AppText>
          )}
        </Press>
        {!isBusy && (
          <View style={styles.camera}>
            <ButtonAction iconName="camera" iconSize={20} iconColor={accent} onPress={portrait.change} />
          </View>
        )}
      </View>
      {isWaiting && !isBusy && (
        <View style={styles.waiting}>
          <Button kind="quiet" title="Hủy" onPress={portrait.drop} />
          <Button icon="save" title="Lưu ảnh" onPress={portrait.send} />
        </View>
      )}
      <AppText role="heading" style={styles.name}>
        {textIn(record.fullName)}
      </AppText>
      {!!record.typeDescription && <AppText style={{ color: greylight }}>{textIn(record.typeDescription)}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.s },
  disc: {
    width: size,
    height: size,
    borderRadius: size / 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  initials: { fontSize: 40, fontWeight: '700' },
  camera: { position: 'absolute', right: -space.s, bottom: -space.xs },
  waiting: { flexDirection: 'row', gap: space.s },
  name: { fontSize: font.large, fontWeight: '700', textAlign: 'center' },
});
