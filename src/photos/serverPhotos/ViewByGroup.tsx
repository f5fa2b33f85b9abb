import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { Selection } from '@/core/view/useSelection';
import { space, touch } from '@/Themes/tokens';
import { PhotoGrid } from '../grid/PhotoGrid';
import { SelectionTop } from '../library/SelectionTop';
import { ActionBar } from '../viewer/ActionBar';
import { savePhotos, sharePhotos } from '../viewer/photoActions';
import { viewPhotos } from '../viewer/viewPhotos';
import type { ServerPhoto } from './monthPhotos';
import { type StorePhotos, storeGroups } from './storeGroups';

interface Props {
  photos: ServerPhoto[];
  selection: Selection<ServerPhoto>;
}

/** The photos of one group by store. */
export function ViewByGroup({ photos, selection }: Props) {
  const { employeeName } = useAppState((state) => state.userinfo);
  const [search, setSearch] = useState('');
  const [folded, setFolded] = useState<StorePhotos['name'][]>([]);
  const { isOn, chosen, start, end } = selection;

  const tools = { isUseTool: true, isShowText: true, useEditImage: false, useDeleteTool: false };
  const view = (photo: ServerPhoto, { photos: shown }: StorePhotos) => viewPhotos(shown, shown.indexOf(photo), tools);
  const save = async () => {
    if (await savePhotos(chosen)) start();
  };
  return (
    <>
      {isOn ? (
        <SelectionTop text={chosen.length ? `Đã chọn ${chosen.length} hình` : 'Chọn hình'} onEnd={end} />
      ) : (
        <SearchField
          placeholder="Tìm kiếm hình ảnh"
          value={search}
          onChange={setSearch}
          containerStyle={styles.search}
        />
      )}
      <PhotoGrid
        groups={storeGroups(photos, search, folded)}
        columns={4}
        heading={({ name, title, isFolded }) => (
          <StoreHeading title={title} isFolded={isFolded} onPress={() => setFolded(toggled(folded, name))} />
        )}
        selection={selection}
        onOpen={view}
        onLongPress={(photo) => isOn || start([photo])}
        marks={({ photoDesc }) => <Caption text={photoDesc} />}
      />
      {isOn && (
        <ActionBar
          actions={[
            { icon: 'save', title: 'lưu', disabled: !chosen.length, onPress: save },
            {
              icon: 'share',
              title: 'Chia sẻ',
              disabled: !chosen.length,
              onPress: () => sharePhotos(chosen, phrase`${employeeName} chia sẻ hình ảnh`),
            },
          ]}
        />
      )}
    </>
  );
}

interface HeadingProps {
  title: string;
  isFolded: boolean;
  onPress: () => void;
}

const StoreHeading = ({ title, isFolded, onPress }: HeadingProps) => (
  <Press aria-expanded={!isFolded} onPress={onPress} style={styles.heading}>
    <AppText style={styles.store}>{title}</AppText>
    <Icon name={isFolded ? 'chevron-down' : 'chevron-up'} size={14} />
  </Press>
);

function Caption({ text }: { text: string | null }) {
  const { white } = useColors();
  if (!text) return null;
  return (
    <AppText numberOfLines={1} style={[styles.caption, { color: white }]}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginVertical: space.s },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: touch,
    paddingHorizontal: space.xs,
    paddingVertical: space.s,
  },
  store: { flex: 1, fontWeight: '700' },
  caption: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(0,0,0,0.6)',
    fontSize: 10,
    fontWeight: '700',
    lineHeight: 25,
    paddingHorizontal: space.xs,
  },
});
