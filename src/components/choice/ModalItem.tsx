import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { AppModal } from '@/components/modal/AppModal';
import { TapShield } from '@/core/overlay/TapShield';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';

interface PickRow {
  name?: string | null;
  shopName?: string | null;
  /** 1 marks the row that is chosen now. */
  isSelect?: number | null;
}

interface Props<Row extends PickRow, Type> {
  dataModal: {
    visible: boolean;
    titleModal: string;
    /** The rows to show. The caller filters them by the text from `actionSearch`. */
    dataSelect: readonly Row[];
    /** Passed to `actionChooseItem` and `actionClearItem`. */
    type?: Type;
  };
  /** "EMPLOYEE" labels the rows by `name`, anything else by `shopName`. */
  groupType?: string;
  actionChooseItem: (item: Row, index: number, label: string, type: Type) => void;
  actionClearItem?: (item: Row, index: number, type: Type) => void;
  actionCloseModal: () => void;
  actionSearch?: (text: string) => void;
}

/** A full-screen chooser; only its caller hides it. */
export function ModalItem<Row extends PickRow, Type = undefined>(props: Props<Row, Type>) {
  const {
    dataModal,
    groupType = 'EMPLOYEE',
    actionChooseItem,
    actionClearItem,
    actionCloseModal,
    actionSearch,
  } = props;
  const type = dataModal.type as Type;
  const labelOf = (row: Row) => (groupType === 'EMPLOYEE' ? row.name : row.shopName) ?? '';
  return (
    <AppModal visible={dataModal.visible} isLocked onClose={actionCloseModal}>
      <Head title={dataModal.titleModal} onClose={actionCloseModal} />
      {/* Another list in the same window begins without a search. */}
      <Search key={dataModal.titleModal} onSearch={(text) => actionSearch?.(text)} />
      <GroupedList
        rows={dataModal.dataSelect}
        id={groupType === 'EMPLOYEE' ? 'name' : 'shopName'}
        empty="Không tìm thấy"
        renderRow={(item, index) => (
          <Row
            label={`${index + 1}. ${labelOf(item)}`}
            chosen={item.isSelect === 1}
            onPress={() => actionChooseItem(item, index, labelOf(item), type)}
            onClear={() => actionClearItem?.(item, index, type)}
          />
        )}
      />
      <TapShield key={`shield ${dataModal.titleModal}`} />
    </AppModal>
  );
}

function Head({ title, onClose }: { title: string; onClose: () => void }) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.head, { marginTop: insets.top }]}>
      <AppText style={styles.title}>{title}</AppText>
      <IconButton name="times" size={25} label="Đóng" onPress={onClose} />
    </View>
  );
}

function Search({ onSearch }: { onSearch: (text: string) => void }) {
  const [text, setText] = useState('');
  const search = (next: string) => {
    setText(next);
    onSearch(next);
  };
  return (
    <FormGroup
      editable
      multiline
      numberOfLines={1}
      placeholder="Tìm kiếm ..."
      iconName="search"
      value={text}
      handleChangeForm={search}
      containerStyle={styles.search}
    />
  );
}

interface RowProps {
  label: string;
  chosen: boolean;
  onPress: () => void;
  onClear: () => void;
}

function Row({ label, chosen, onPress, onClear }: RowProps) {
  const { homebackground } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: homebackground }]}>
      <Press onPress={onPress} style={styles.area}>
        <AppText style={styles.label}>{label}</AppText>
      </Press>
      {chosen && <IconButton name="backspace" size={18} label="Bỏ chọn" onPress={onClear} />}
    </View>
  );
}

interface IconButtonProps {
  name: string;
  size: number;
  label: string;
  onPress: () => void;
}

const IconButton = ({ name, size, label, onPress }: IconButtonProps) => (
  <Press aria-label={label} onPress={onPress} style={styles.button}>
    <Icon name={name} size={size} />
  </Press>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.l, paddingRight: space.xs },
  title: { flex: 1, fontSize: 21, fontWeight: '700' },
  search: { marginHorizontal: space.l, marginVertical: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.l,
    marginBottom: space.s,
    borderRadius: radius.s,
  },
  area: { flex: 1, minHeight: 48, justifyContent: 'center', paddingHorizontal: space.m, paddingVertical: space.s },
  label: { width: '80%', fontSize: font.body, fontWeight: '500' },
  button: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
