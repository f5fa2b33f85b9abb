import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAbout, useOnFault } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { Button } from '@/components/view/Button';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import type { Programme } from '@/storage/audits/programmes/programmes';
import { space } from '@/Themes/tokens';
import { AuditPage } from './AuditPage';
import { ItemCard } from './ItemCard';
import { answerTo, HAS_CHANGED } from './questions';
import { RequiredPhotos } from './RequiredPhotos';
import { groupsOf } from './rows';
import { StoreQuestions } from './StoreQuestions';
import { useAudit } from './useAudit';
import { useGroupActions } from './useGroupActions';
import { byGroup, byPack, type GroupVariant, mayAdd } from './variants';

const PHOTOS = 'PHOTOS';

type Props = ScreenProps<{ DisplayItem: Programme }>;

export const AuditDisplayItems = (props: Props) => <GroupAudit variant={byGroup} {...props} />;
export const AuditDisplaysKWB = (props: Props) => <GroupAudit variant={byPack} {...props} />;

/** The audit of a programme whose items are in groups, with the photos that it requires. */
function GroupAudit({ navigation, route, variant }: Props & { variant: GroupVariant }) {
  const audit = useAudit(variant, route.params.DisplayItem);
  const { rows, kinds, report, questions, answers } = audit;
  const { answerQuestion, answerItem, add, remove } = useGroupActions(variant, audit);
  const { backgroundContent } = useColors();
  const [index, setIndex] = useState(0);
  const [search, setSearch] = useState('');
  const tabs = [...groupsOf(rows), ...(kinds.length ? [PHOTOS] : [])].map((key) => ({ key, title: key }));
  const isOpen = audit.isOpen && answerTo(HAS_CHANGED, questions, answers) !== false;

  useOnFault(report.fault, (fault) => {
    const goal = fault.at.group ? PHOTOS : rows.find((row) => isAbout(fault, row, 'key'))?.displayRef;
    const index = tabs.findIndex(({ key }) => key === goal);
    if (index < 0) return;
    setSearch('');
    setIndex(index);
  });

  return (
    <AuditPage navigation={navigation} audit={audit}>
      <Tabs
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        swipe={false}
        header={
          <View style={[styles.top, { backgroundColor: backgroundContent }]}>
            <StoreQuestions audit={audit} placeholder={variant.notePlaceholder} onAnswer={answerQuestion} />
            <SearchField placeholder="Nhập tìm kiếm ở đây." value={search} onChange={setSearch} />
          </View>
        }
        renderPage={({ key: group }) =>
          group === PHOTOS ? (
            <RequiredPhotos audit={audit} isOpen={isOpen} />
          ) : (
            <GroupedList
              rows={rows.filter(({ displayRef }) => displayRef === group)}
              id="key"
              search={search}
              searchIn={['name']}
              extraData={isOpen}
              header={mayAdd && isOpen ? <AddButton group={group} onPress={() => add(group)} /> : undefined}
              footer={<View style={styles.end} />}
              renderRow={(row) => (
                <ItemCard
                  key={row.key}
                  row={row}
                  variant={variant}
                  programme={audit.programme}
                  isOpen={isOpen}
                  onChange={audit.edit}
                  onAnswer={answerItem}
                  onAdd={() => add(group)}
                  onRemove={remove}
                />
              )}
            />
          )
        }
      />
    </AuditPage>
  );
}

const AddButton = ({ group, onPress }: { group: string; onPress: () => unknown }) => (
  <Button kind="quiet" icon="plus" title={`Thêm ${group}`} onPress={onPress} style={styles.add} />
);

const styles = StyleSheet.create({
  top: { padding: space.l, gap: space.m },
  add: { marginHorizontal: space.l, marginTop: space.m },
  end: { height: 180 },
});
