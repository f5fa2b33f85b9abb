import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import type { LocalPhoto } from '@/storage/photos/photoReads';
import { compose } from './compose';
import { DrawingCanvas } from './DrawingCanvas';
import { keepCopy } from './keepCopy';
import { measure, type Picture } from './picture';
import { Stamp } from './Stamp';
import { useFit } from './useFit';

interface Props {
  /** Any photo; the stamp shows what is known of its store. */
  itemPhoto: Partial<LocalPhoto>;
  /** With the new photo once a drawn copy is kept. */
  onClose: (copy?: LocalPhoto) => unknown;
}

/** Draws on a copy of a photo, stamps it and keeps it as a new photo of the same report. */
export function ImageDrawReview({ itemPhoto, onClose }: Props) {
  const colors = useColors();
  const [drawn, setDrawn] = useState<Picture>();
  const { frame, onLayout } = useFit(drawn);
  const [busy, run] = useBusy();

  const fail = () => {
    ToastError('Xảy ra lỗi khi lưu!');
    onClose();
  };
  const review = async (address: string | null) => {
    const picture = address && (await measure(address).catch(() => null));
    if (picture) setDrawn(picture);
    else fail();
  };
  if (!drawn) return <DrawingCanvas photoPath={itemPhoto.photoPath} onClose={() => onClose()} onSend={review} />;

  const { address, shopName, wShopCode, photoFullTime } = itemPhoto;
  const stamp = <Stamp picture={drawn} texts={{ address, shopName, shopCode: wShopCode, time: photoFullTime }} />;
  const save = () =>
    run(async () => {
      const why = 'Sau khi lưu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?';
      if (!(await confirm('Chú ý', why, 'Ok', 'Huỷ'))) return;
      const copy = await keepCopy(itemPhoto, await compose(drawn, stamp, 0.8));
      onClose(copy);
      ToastSuccess('Đã lưu chỉnh sửa');
    });
  return (
    <View style={[styles.page, { backgroundColor: colors.light }]}>
      <HeaderCustom leftFunc={() => setDrawn(undefined)} iconRight="save" rightFunc={save} disabled={busy} />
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
