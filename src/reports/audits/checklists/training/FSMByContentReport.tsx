import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnFault } from '@/components/form/fault';
import { pickOne } from '@/components/pick/PickSheet';
import { Tabs } from '@/components/tabs/Tabs';
import { numbersIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageAction } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { GetByListCode } from '@/storage/queries/masterLists';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../../kit/frame/ReportPage';
import { showTools, ToolsButton } from '../../../kit/productForm/ToolsSheet';
import { told } from '../fieldStaff';
import { useChecklist } from '../useChecklist';
import { ContentItems } from './ContentItems';
import { trainingChecks } from './checks';
import { photoSettings, tabOf, toContents } from './facts';
import { HeaderView } from './HeaderView';
import {
  type Content,
  isCategory,
  isOfProducts,
  itemsOf,
  newRows,
  type TrainingRow,
  trained,
  withItem,
  withSubCategory,
} from './rows';
import { ViewByCate } from './ViewByCate';

const losing = 'Sau khi tải lại sẽ mất hết dữ liệu đã nhập, bạn có muốn tiếp tục?';
const contentTitle = 'Chọn nội dung đào tạo';

/** How many people were trained at a store: by the contents that the server lists, and by product category. */
export function FSMByContentReport({ navigation }: ScreenProps) {
  const settings = numbersIn(
    useAppState((state) => state.kpiinfo.reportItem),
    photoSettings,
  );
  const { data: contents } = useLoaded(() => GetByListCode('ContentTraining'));
  const { rows, edit, reload, report, isLoading } = useChecklist({
    seed: newRows,
    told,
    factsOf: (all: TrainingRow[]) => ({ rows: all, contents: contents ?? [], settings }),
    checks: trainingChecks,
  });
  const { visit, isOpen, fault } = report;

  const [content, setContent] = useState<Content>();
  const [tab, setTab] = useState<string>();
  const choose = (next: Content) => {
    setContent(next);
    if (!isOfProducts(next)) setTab(tabOf.content(next));
  };
  useOnFault(fault, ({ at: { category } }) => {
    const meant = contents?.find((one) => tabOf.content(one) === category);
    if (meant) choose(meant);
    else if (category) setTab(category);
  });
  const pick = async () => {
    const rows = contents ?? [];
    const next = await pickOne({ title: contentTitle, rows, id: 'name', name: 'name', chosen: [content?.name] });
    if (next) choose(next);
  };

  const change = (make: (all: TrainingRow[]) => TrainingRow[]) => {
    fault?.end();
    edit(make);
  };
  const startAnew = () => {
    fault?.end();
    return reload();
  };
  const tools = [{ icon: 'sync', title: 'Tải lại dữ liệu', onPress: () => MessageAction(losing, startAnew) }];

  const tabs = [
    ...(content && !isOfProducts(content) ? [{ key: tabOf.content(content), title: 'Nội dung', content }] : []),
    ...rows
      .filter(isCategory)
      .map((category) => ({ key: tabOf.category(category), title: category.name ?? '', category })),
  ];
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading || !contents}>
      <Tabs
        tabs={tabs}
        index={tabs.findIndex(({ key }) => key === tab)}
        onIndex={(index) => setTab(tabs[index]?.key)}
        header={
          <View style={styles.header}>
            <HeaderView navigation={navigation} />
            <View style={styles.line}>
              <View style={styles.content}>
                <Labelled name={toContents.field} answer={content?.name}>
                  <ChosenField
                    isOpen
                    icon="chalkboard-teacher"
                    text={content?.name}
                    hint={contentTitle}
                    onPress={pick}
                  />
                </Labelled>
              </View>
              {isOpen && <ToolsButton onPress={() => showTools(tools)} />}
            </View>
          </View>
        }
        renderPage={(page) =>
          'content' in page ? (
            <ContentItems
              content={page.content}
              items={itemsOf(rows, page.content)}
              visit={visit}
              isOpen={isOpen}
              onChange={(item, values) => change((all) => withItem(all, page.content, item, values))}
            />
          ) : (
            <ViewByCate
              category={page.category}
              visit={visit}
              isOpen={isOpen}
              onCount={(one, count) =>
                change((all) => withSubCategory(all, page.category, one, () => trained(count, content)))
              }
              onChange={(one, values) => change((all) => withSubCategory(all, page.category, one, values))}
            />
          )
        }
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  header: { gap: space.s, padding: space.l, paddingBottom: space.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  content: { flex: 1 },
});
