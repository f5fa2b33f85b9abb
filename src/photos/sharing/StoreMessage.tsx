import { useState } from 'react';
import { FlatList, StyleSheet, TextInput, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { onShareLocalFile } from '@/core/files/share';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { copyText } from '@/platform/outside';
import { font, radius, space } from '@/Themes/tokens';
import { PhotoTile } from '../grid/PhotoTile';
import { filesOf, messageWith } from '../viewer/photoActions';
import { viewPhotos } from '../viewer/viewPhotos';
import { growing } from './growing';
import { choosePhotos } from './PhotoGallery';
import { plainText } from './plainText';
import { type StoreReport, shownPhotos } from './storeReports';
import { useChoice } from './useChoice';

/** The message of one report, with the photos that go along. */
export function StoreMessage({ report }: { report: StoreReport }) {
  const { accent, dark, danger, light, surface, hint } = useColors();
  const reportId = useAppState((state) => state.kpiinfo.id) ?? 0;
  const prepared = plainText(report.Template);
  const [text, setText] = useState(prepared);
  const { chosen, load, clear } = useChoice(report.ShopId, reportId);
  const photos = shownPhotos(chosen);

  const choose = async () => {
    await choosePhotos({ report, reportId });
    await load();
  };
  const share = async () => {
    const paths = await filesOf(photos);
    if (!paths) return;
    const message = text || prepared;
    // Many messengers drop the text when they get pictures. The user can paste it.
    await copyText(message);
    await clear();
    await onShareLocalFile(messageWith(message, paths));
  };
  return (
    <>
      <AppText role="heading" style={{ color: accent, fontWeight: '700' }}>
        Nội dung báo cáo
      </AppText>
      <TextInput
        multiline
        aria-label="Nội dung báo cáo"
        value={text}
        onChangeText={setText}
        // This text is shared if the user leaves the field empty.
        placeholder={prepared}
        placeholderTextColor={hint}
        style={[
          styles.text,
          growing,
          { color: dark, backgroundColor: light, borderColor: surface, outlineColor: accent },
        ]}
      />
      {!!report.Template && (
        <Card>
          <View style={styles.head}>
            <AppText style={{ fontWeight: '700' }}>Hình ảnh</AppText>
            <View style={{ flex: 1 }}>{chosen.length > 0 && <Badge text={chosen.length} color={danger} />}</View>
            <Button kind="plain" title="Chọn hình" onPress={choose} style={styles.choose} />
          </View>
          {chosen.length > 0 && (
            <FlatList
              horizontal
              data={photos}
              keyExtractor={({ PhotoID }) => String(PhotoID)}
              showsHorizontalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={{ gap: space.s }}
              renderItem={({ item }) => (
                <PhotoTile
                  photoPath={item.photoPath}
                  onPress={() => void viewPhotos(photos, item.id)}
                  style={styles.photo}
                />
              )}
            />
          )}
          <Button icon="share-alt" title="Chia sẻ nội dung" onPress={share} />
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    minHeight: 160,
    padding: space.m,
    borderRadius: radius.m,
    borderWidth: 1,
    fontSize: font.body,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginTop: -space.s },
  choose: { marginRight: -space.l },
  photo: { width: 200, height: 150 },
});
