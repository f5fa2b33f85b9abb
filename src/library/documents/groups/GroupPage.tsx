import { StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useLoaded } from '@/core/view/useLoaded';
import type { DocumentGroupItem, DocumentItem } from '@/storage/library/documents';
import { font, space } from '@/Themes/tokens';

interface Content {
  titlePage: string | null;
  documentData: DocumentItem[];
}

interface Props {
  load: () => Promise<DocumentGroupItem[]>;
  onBack: () => void;
  onOpen: (group: DocumentGroupItem, content: Content) => void;
}

interface Group extends DocumentGroupItem {
  documents?: DocumentItem[];
}

/** Reads the documents only once, so that viewed videos stay marked as long as the page is open. */
const read = (group: DocumentGroupItem): Group => ({ ...group, documents: listIn(group.detailDocument) });

/** The groups of documents as folders. */
export function GroupPage({ load, onBack, onOpen }: Props) {
  const {
    data: groups = [],
    isLoading,
    hasFailed,
    reload,
  } = useLoaded(async () => (await load().catch(told))?.map(read));
  const open = ({ documents, ...group }: Group) => {
    if (documents) onOpen(group, { titlePage: group.groupName, documentData: documents });
    else ToastError('Không đọc được tài liệu của nhóm này');
  };
  return (
    <Page>
      <HeaderCustom title="Quản lí tài liệu" leftFunc={onBack} />
      <LoadingView isLoading={isLoading} />
      {!isLoading && !groups.length && <NoRows text="Chưa có tài liệu" isKnown={!hasFailed} onRetry={reload} />}
      <GroupedList
        rows={groups}
        columns={3}
        renderRow={(group) => <Folder name={group.groupName} onPress={() => open(group)} />}
        empty=""
      />
    </Page>
  );
}

function Folder({ name, onPress }: { name: string | null; onPress: () => void }) {
  const { accent } = useColors();
  return (
    <Press onPress={onPress} style={styles.folder}>
      <Icon name="folder-open" size={40} color={accent} />
      <AppText numberOfLines={3} style={styles.name}>
        {name}
      </AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  folder: { alignItems: 'center', gap: space.s, paddingVertical: space.l, paddingHorizontal: space.xs },
  name: { fontSize: font.small, textAlign: 'center' },
});
