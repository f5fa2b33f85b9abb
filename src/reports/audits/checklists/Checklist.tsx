import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { phrase } from '@/core/format/text';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { GroupedRows } from '../../kit/groupedRows/GroupedRows';
import { isChosen } from '../../kit/groupedRows/grouping';
import {
  answered,
  type ChecklistItem,
  type Display,
  hasItems,
  hasPhotos,
  itemsOf,
  type ListedItem,
  photoGroupsOf,
} from './rows';
import { useChecklist } from './useChecklist';

export interface AnswerProps {
  item: ChecklistItem;
  /** The name of the item, with its number in the list. */
  title: string;
  isOpen: boolean;
  onAnswer: (answer: Pick<ChecklistItem, 'itemValue' | 'remarkValue'>) => void;
}

interface Props {
  navigation: Navigation;
  typeReport: 'DISPLAY' | 'POSM';
  Answer: ComponentType<AnswerProps>;
  /** Adds a button that answers all shown items with "Không". */
  hasNoToAll?: boolean;
}

const keys = {
  keyGroup: 'DisplayId',
  keyGroupName: 'DisplayName',
  keyTab: 'CategoryName',
  keyTabName: 'CategoryName',
  keySubTabName: 'RefName',
};

/** The server's checklist for the displays of a store, with the user's answers and photos. */
export function Checklist({ navigation, typeReport, Answer, hasNoToAll }: Props) {
  const { light, surface } = useColors();
  const {
    rows: displays,
    error,
    isLoading,
    edit,
    load,
    report,
  } = useChecklist({
    typeReport,
    factsOf: (rows: Display[]) => ({ items: itemsOf(rows) }),
    checks: [hasItems, hasPhotos],
  });
  const items = itemsOf(displays);
  const [chosen = items[0]?.DisplayId, setChosen] = useState<number>();
  const listed = items.map((item) => ({ ...item, isChooseTag: Number(item.DisplayId === chosen) }));
  const { isOpen } = report;

  const answer = (meant: readonly ListedItem[], given: Parameters<AnswerProps['onAnswer']>[0]) =>
    edit((all) => answered(all, meant, given));
  const openPhotos = (item: ListedItem) =>
    navigation.navigate('photogroup', {
      Status: isOpen ? 0 : 1,
      hideIcon: true,
      dataImageList: photoGroupsOf(items, item),
    });
  const answerNo = async (shown: readonly ListedItem[]) => {
    const isSure = await confirm('Thông báo', 'Bạn muốn chọn "Không" tất cả POSM ?', 'Xác nhận', 'Huỷ');
    if (isSure) answer(shown, { itemValue: 0 });
  };
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading} onRetry={error ? load : undefined}>
      <GroupedRows
        rows={listed}
        keys={keys}
        id="key"
        placeholder="Tìm kiếm"
        searchIn={['ItemName']}
        choice={{ keeps: true }}
        choiceEndsSearch
        countsEmpty
        onChoose={(change) => setChosen(change(listed).find(isChosen)?.DisplayId)}
        renderHead={(first, _, shown) => (
          <View style={styles.buttons}>
            <Button icon="camera" title="Chụp hình" onPress={() => openPhotos(first)} style={styles.button} />
            {hasNoToAll && (
              <Button
                kind="quiet"
                icon="tasks"
                title="Tất cả POSM"
                disabled={!isOpen}
                onPress={() => answerNo(shown)}
                style={styles.button}
              />
            )}
          </View>
        )}
        renderRow={(item, index) => (
          <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
            <Answer
              item={item}
              title={phrase`${index + 1}. ${item.ItemName}`}
              isOpen={isOpen}
              onAnswer={(given) => answer([item], given)}
            />
          </View>
        )}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l, paddingVertical: space.s },
  button: { flex: 1 },
  row: { gap: space.s, paddingHorizontal: space.l, paddingVertical: space.s, borderBottomWidth: 1 },
});
