import { StyleSheet } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useSelection } from '@/core/view/useSelection';
import type { LocalPhoto } from '@/storage/photos/photoReads';
import { space } from '@/Themes/tokens';
import { mayDrawOn } from '../drawing/keepCopy';
import { PhotoGrid } from '../grid/PhotoGrid';
import { ActionBar } from '../viewer/ActionBar';
import { deletePhotos, savePhotos, sharePhotos } from '../viewer/photoActions';
import { drawOn } from '../viewer/useViewer';
import { viewPhotos } from '../viewer/viewPhotos';
import { GroupHeading } from './GroupHeading';
import type { LibraryGroup } from './libraryGroups';
import { SelectionTop } from './SelectionTop';
import { useLibrary } from './useLibrary';

/** All photos on the phone, by store or by day; a long press begins to pick some. */
export function PhotoList({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { employeeName } = useAppState((state) => state.userinfo);
  const { photos = [], grouping, groups, search, setSearch, regroup } = useLibrary();
  const selection = useSelection<LocalPhoto>();
  const { isOn, chosen, start, end } = selection;

  const tools = { isUseTool: true, isShowText: true, sortFeild: grouping };
  const view = (photo: LocalPhoto, group: LibraryGroup) =>
    void viewPhotos(group.photos, group.photos.indexOf(photo), tools);
  const isAll = chosen.length === photos.length;
  const toggleAll = () => {
    setSearch('');
    start(isAll ? [] : photos);
  };
  const isAllOf = (group: LibraryGroup) => group.photos.every(selection.has);
  const toggleGroup = (group: LibraryGroup) => {
    const others = chosen.filter(({ id }) => !group.photos.some((photo) => photo.id === id));
    start(isAllOf(group) ? others : [...others, ...group.photos]);
  };

  const save = async () => {
    if (await savePhotos(chosen)) start();
  };
  const draw = async () => {
    const [photo] = chosen;
    if (!photo || chosen.length > 1) return ToastError('Chọn 1 ảnh khi chỉnh sửa', 'Thông báo', 'top');
    await drawOn(photo);
  };
  const remove = async () => {
    if (await deletePhotos(chosen)) start();
  };
  return (
    <Page>
      <HeaderCustom
        title={title || 'Danh sách hình ảnh'}
        leftFunc={() => navigation.goBack()}
        iconRight="sort"
        rightFunc={regroup}
      />
      {isOn ? (
        <SelectionTop text={`Đã chọn : ${chosen.length}`} onEnd={end} onAll={toggleAll} isAll={isAll} />
      ) : (
        <SearchField
          placeholder="Tìm kiếm hình ảnh"
          value={search}
          onChange={setSearch}
          containerStyle={styles.search}
        />
      )}
      {groups && (
        <PhotoGrid
          // After a change of the grouping, the list begins at its top.
          key={grouping}
          groups={groups}
          columns={4}
          heading={(group) => (
            <GroupHeading
              title={group.title}
              count={group.photos.length}
              isAll={isOn ? isAllOf(group) : undefined}
              onAll={() => toggleGroup(group)}
            />
          )}
          selection={selection}
          onOpen={view}
          onLongPress={(photo) => isOn || start([photo])}
          empty={<EmptyState icon="images" text={search ? 'Không tìm thấy hình ảnh' : 'Chưa có dữ liệu hình ảnh'} />}
        />
      )}
      {isOn && (
        <ActionBar
          actions={[
            { icon: 'save', title: 'lưu', disabled: !chosen.length, onPress: save },
            { icon: 'edit', title: 'Sửa', disabled: chosen.length === 1 && !chosen.every(mayDrawOn), onPress: draw },
            {
              icon: 'share',
              title: 'Chia sẻ',
              disabled: !chosen.length,
              onPress: () => sharePhotos(chosen, phrase`${employeeName} chia sẻ hình ảnh`),
            },
            { icon: 'trash', title: 'Xoá', disabled: !chosen.length, onPress: remove },
          ]}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginVertical: space.s } });
