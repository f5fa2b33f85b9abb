import { use, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FaultPlace, useOnFault } from '@/components/form/fault';
import { useFoldingHeader } from '@/components/tabs/fold';
import { EmptyState } from '@/components/view/EmptyState';
import { isOn } from '@/core/format/read';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { useSelection } from '@/core/view/useSelection';
import { SelectionBar } from '@/photos/grid/SelectionBar';
import { space } from '@/Themes/tokens';
import { GroupRow } from './GroupRow';
import { saveStampedCopy } from './stampedCopy';
import type { Groups } from './useGroups';

const stampedPhoto = {
  cameraType: 'back',
  quality: 0.9,
  saveToPhotos: false,
} as const;

type Group = Groups['groups'][number] & {
  /** Saved with the photos as their description. Default: the name of the group. */
  photoDesc?: string;
};
interface Props extends Pick<Groups, 'report' | 'isOpen'> {
  groups: Group[];
  isDrawInfo?: Groups['isDrawInfo'];
  isSent?: boolean;
}

/** Each group with its photos, to be taken and removed. */
export function PhotoGroups({ report, groups, isDrawInfo, isSent, isOpen }: Props) {
  const shop = useAppState((state) => state.shopinfo);
  const selection = useSelection<PhotoInfo>();
  const list = useRef<FlatList>(null);
  const folding = useFoldingHeader();
  useOnFault(use(FaultPlace), ({ at }) => {
    const index = groups.findIndex(({ group }) => group.code === at.group);
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.3 });
  });

  const take = ({ group, photoType, photoDesc = group.nameVN }: Group) => {
    const photo = { photoType, photoDesc };
    if (!isOn(isDrawInfo)) return report.take(photo);
    const stamp = { shop, title: report.menu.menuNameVN };
    return report.take(photo, ([image]) => saveStampedCopy(image?.uri, stamp), stampedPhoto);
  };
  const remove = async (chosen: PhotoInfo[]) => {
    if (await report.remove(chosen)) ToastSuccess('Đã xóa', 'Deleted', 'top');
  };
  if (!report.photos) return null;
  return (
    <View style={styles.page}>
      <FlatList
        ref={list}
        data={groups}
        extraData={selection}
        keyExtractor={({ group }) => group.code}
        initialNumToRender={5}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        {...folding}
        contentContainerStyle={[styles.groups, folding.contentContainerStyle]}
        // The position of a group that was not drawn yet can only be estimated.
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          list.current?.scrollToOffset({ offset: index * averageItemLength })
        }
        ListEmptyComponent={<EmptyState icon="camera" text="Chưa có hạng mục chụp hình" />}
        renderItem={({ item }) => (
          <GroupRow
            group={item.group}
            photos={item.photos}
            onAdd={isOpen ? () => void take(item) : undefined}
            selection={selection}
            mayRemove={({ dataUpload, fileUpload }) => !isSent && !(dataUpload === 1 && fileUpload === 1)}
          />
        )}
      />
      <SelectionBar selection={selection} onRemove={remove} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  groups: { flexGrow: 1, paddingVertical: space.m, gap: space.m },
});
