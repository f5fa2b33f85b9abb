import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { removeDuplicate } from '@/core/format/lists';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Labelled } from '@/inputs/Labelled';
import { PickInput } from '@/inputs/PickInput';
import { updateDisplayLumoResult } from '@/storage/audits/programmes/answers';
import type { Programme } from '@/storage/audits/programmes/programmes';
import { space } from '@/Themes/tokens';
import { showFormNote } from '../../kit/notes/FormNote';
import { AuditPage } from './AuditPage';
import { CategoryItem, SubCategory } from './CategoryRows';
import { entryKindOf, isTogether, withHeads } from './categories';
import type { AuditRow } from './rows';
import { useAudit } from './useAudit';
import { byCategory } from './variants';

const all = '-- Tất cả --';

/** The audit of a programme by category and sub-category, each of which has a note and photos. */
export function DisplayProgram({ navigation, route }: ScreenProps<{ DisplayItem: Programme }>) {
  const audit = useAudit(byCategory, route.params.DisplayItem);
  const { rows, isOpen, programme, edit, share } = audit;
  const [[category, subCategory], choose] = useState([all, all]);
  const ofCategory = rows.filter(({ displayRef }) => [all, displayRef].includes(category));
  const shown = ofCategory.filter(({ displaySubCat }) => [all, displaySubCat].includes(subCategory));
  const kind = entryKindOf(programme);

  const writeNote = (of: AuditRow) => {
    const { workId = null, displayRef = null, displaySubCat = null } = of;
    const keep = (displayComment: string) =>
      share(
        (row) => isTogether(row, of),
        { displayComment },
        () => updateDisplayLumoResult({ workId, displayId: programme.id, displayRef, displaySubCat, displayComment }),
      );
    void showFormNote({ text: of.displayComment, placeholder: 'Nhập ghi chú ở đây.', confirm: 'Lưu', onConfirm: keep });
  };
  return (
    <AuditPage navigation={navigation} audit={audit}>
      <View style={styles.filters}>
        <Filter
          label="Ngành hàng"
          value={category}
          rows={rows}
          by="displayRef"
          onChoose={(next) => choose([next, all])}
        />
        {category !== all && (
          <Filter
            label="Loại ngành hàng"
            value={subCategory}
            rows={ofCategory}
            by="displaySubCat"
            onChoose={(next) => choose([category, next])}
          />
        )}
      </View>
      <GroupedList
        rows={withHeads(shown)}
        id="key"
        levels={[{ by: 'displayRef' }]}
        extraData={isOpen}
        footer={<View style={styles.end} />}
        renderRow={(row) =>
          row.isHead ? (
            <SubCategory row={row} programme={programme} isOpen={isOpen} onNote={() => writeNote(row)} />
          ) : (
            <CategoryItem
              key={row.key}
              row={row}
              kind={kind}
              isOpen={isOpen}
              // A cleared number is sent as an empty text.
              onChange={(quantity) => edit(row, { quanity: quantity as number })}
            />
          )
        }
      />
    </AuditPage>
  );
}

interface FilterProps {
  label: string;
  value: string;
  rows: readonly AuditRow[];
  by: 'displayRef' | 'displaySubCat';
  onChoose: (name: string) => void;
}

function Filter({ label, value, rows, by, onChoose }: FilterProps) {
  const names = [all, ...removeDuplicate(rows, by).map((row) => row[by] ?? '')];
  const load = async () => names.map((itemName) => ({ code: itemName, itemName }));
  return (
    <View style={styles.filter}>
      <Labelled label={label}>
        <PickInput
          question={{ kind: 'pick', key: by, label, value, load, write: String }}
          isOpen
          onAnswer={({ itemName }) => onChoose(itemName ?? all)}
        />
      </Labelled>
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', gap: space.m, padding: space.l },
  filter: { flex: 1 },
  end: { height: 180 },
});
