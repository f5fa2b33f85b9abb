/*
 * Shows the drawn picture with its stamp and, after a confirmation, turns both into one image that
 * is kept as a new photo. The same `stamp` element serves the preview and `compose`, and both use
 * the pixels of `drawn`, so the user sees what will be saved. Going back saves nothing and leaves
 * the drawing to the parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { confirm } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import type { LocalPhoto } from '@/storage/photos/photoReads';
import { useBackOnTop } from '../viewer/showOnTop';
import { compose } from './compose';
import { keepCopy } from './keepCopy';
import type { Picture } from './picture';
import { Stamp } from './Stamp';
import { useFit } from './useFit';

interface Props {
  itemPhoto: Partial<LocalPhoto>;
  /** The photo with the drawing on it. */
  drawn: Picture;
  /** Returns to the drawing. */
  onBack: () => void;
  /**
   * Called only once the copy has been kept.
   */
  onKept: (copy: LocalPhoto) => unknown;
}

/** Shows a drawn copy with its stamp, as it is going to be kept. */
export function StampReview({ itemPhoto, drawn, onBack, onKept }: Props) {
  const colors = useColors();
  const { frame, onLayout } = useFit(drawn);
  const [busy, run] = useBusy();
  // Set for as long as the page is open, because the stamped copy is not kept before the user
  // saves.
  useUnsaved(true);
  const back = () => run(async () => onBack());
  useBackOnTop(back);

  const { address, shopName, wShopCode, photoFullTime } = itemPhoto;
  const stamp = <Stamp picture={drawn} texts={{ address, shopName, shopCode: wShopCode, time: photoFullTime }} />;
  const save = () =>
    run(async () => {
      const why = 'Sau khi lưu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?';
      // Refusing changes nothing: the page stays and the user can still go back to the drawing.
      if (!(await confirm('Chú ý', why, 'Ok', 'Huỷ'))) return;
      // The stamp must be in the image before `keepCopy` gets it. If either step throws, neither
      // `onKept` nor the success toast follows.
      const copy = await keepCopy(itemPhoto, await compose(drawn, stamp, 0.8));
      onKept(copy);
      ToastSuccess('Đã lưu chỉnh sửa');
    });
  return (
    <View style={[styles.page, { backgroundColor: colors.light }]}>
      <HeaderCustom leftFunc={back} iconRight="save" rightFunc={save} busy={busy} />
      <View style={{ flex: 1 }} onLayout={onLayout}>
        <View style={[styles.picture, frame]}>
          <Image source={{ uri: drawn.uri }} style={StyleSheet.absoluteFill} />
          <Svg style={[StyleSheet.absoluteFill]} viewBox={`0 0 ${drawn.width} ${drawn.height}`}>
            {stamp}
          </Svg>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, picture: { position: 'absolute' } });
