import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { alertNotify } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import { PhotoGrid } from '../grid/PhotoGrid';
import { MultipleShowImage } from '../viewer/MultipleShowImage';
import { showOnTop } from '../viewer/showOnTop';
import { photosOfReport, type SharedPhoto, type ShownPhoto, type StoreReport, shownPhotos } from './storeReports';
import { useChoice } from './useChoice';

interface Payload {
  report: StoreReport;
  reportId: number;
}

/** Chooses the photos that are shared with a store's message. Each tap is saved at once. */
function PhotoGallery({ payload: { report, reportId }, close }: SheetProps<Payload>) {
  const { photos, chosen, chooseAll, toggle } = useChoice(report.ShopId, reportId, photosOfReport(report));
  const shown = shownPhotos(photos);
  const count = chosen.length;

  const leave = () => {
    const { ConstrainImage, Image = 0 } = report.Config ?? {};
    // If the report has fewer photos than the minimum, choosing all of them is enough.
    if (ConstrainImage === 1 && count < Math.min(Image, photos.length))
      return alertNotify(`Vui lòng chọn tối thiểu ${Image} tấm hình`);
    close();
  };
  const view = (index: number) =>
    showOnTop((back) => <ChoosingViewer photos={photos} index={index} toggle={toggle} onClose={back} />);
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.head}>
        <Button kind="plain" title="Trở về" onPress={leave} />
        <AppText role="heading" style={styles.title}>
          {count ? `Đã chọn ${count} ảnh` : 'Hình ảnh'}
        </AppText>
        <Button kind="plain" title={count ? 'Bỏ chọn' : 'Chọn tất cả'} onPress={() => chooseAll(!count)} />
      </View>
      <PhotoGrid
        groups={[{ photos: shown }]}
        columns={3}
        onOpen={({ id }) => void view(id)}
        marks={({ PhotoID, isChoose }: ShownPhoto) => (
          <ChooseMark isChosen={!!isChoose} onPress={() => toggle(PhotoID)} />
        )}
      />
    </View>
  );
}

function ChooseMark({ isChosen, onPress }: { isChosen: boolean; onPress: () => void }) {
  const { primary, white } = useColors();
  return (
    <>
      {isChosen && <View style={[StyleSheet.absoluteFill, styles.veil]} pointerEvents="none" />}
      <Press role="checkbox" aria-label="Chọn" aria-checked={isChosen} onPress={onPress} style={styles.mark}>
        <View style={[styles.ring, isChosen && { backgroundColor: primary }]}>
          {isChosen && <Icon name="check" size={13} color={white} />}
        </View>
      </Press>
    </>
  );
}

interface ViewerProps {
  photos: SharedPhoto[];
  index: number;
  toggle: (id: unknown) => SharedPhoto[];
  onClose: () => void;
}

function ChoosingViewer({ photos, index, toggle, onClose }: ViewerProps) {
  const [choice, setChoice] = useState(photos);
  return (
    <MultipleShowImage
      listItem={shownPhotos(photos)}
      indexItem={index}
      closeShowImage={() => onClose()}
      isZaloButton
      dataPhoto={choice}
      handlerSelectPhoto={(id) => setChoice(toggle(id))}
    />
  );
}

// Only its button closes the sheet, because that checks how many photos are chosen.
export const choosePhotos = registerSheet('displayimages-sheet', PhotoGallery, { full: true, locked: true });

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontWeight: '700', textAlign: 'center' },
  veil: { backgroundColor: 'rgba(0,0,0,0.3)' },
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: touch,
    height: touch,
    padding: space.s,
    alignItems: 'flex-end',
  },
  ring: {
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: 'rgba(0,0,0,0.25)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
