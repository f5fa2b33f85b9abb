import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomConfirm, type BottomConfirmHandle } from '@/components/notice/BottomConfirm';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import type { Selection } from '@/core/view/useSelection';
import { space } from '@/Themes/tokens';

interface Props {
  selection: Selection<PhotoInfo>;
  /** Called after the user has confirmed. */
  onRemove: (photos: PhotoInfo[]) => unknown;
}

/** Shown at the bottom of a screen while photos are picked for removal. Asks before it removes them. */
export function SelectionBar({ selection: { isOn, chosen, end }, onRemove }: Props) {
  const colors = useColors();
  const question = useRef<BottomConfirmHandle>(null);
  const count = chosen.length;
  const confirmed = async () => {
    question.current?.hide();
    end();
    await onRemove(chosen);
  };
  if (!isOn) return null;
  return (
    <>
      <View style={[styles.bar, { backgroundColor: colors.light, borderColor: colors.surface }]}>
        {count ? (
          <Button kind="danger" icon="trash" title={`(${count})Xóa`} onPress={() => question.current?.show()} />
        ) : (
          <Button kind="quiet" title="Hủy bỏ" onPress={end} />
        )}
      </View>
      <BottomConfirm ref={question} title={`Bạn chắc chắn muốn xóa ${count} hình đã chọn?`} onConfirm={confirmed} />
    </>
  );
}

const styles = StyleSheet.create({ bar: { padding: space.m, borderTopWidth: 1 } });
