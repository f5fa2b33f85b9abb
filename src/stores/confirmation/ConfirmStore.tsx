import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useBrowser } from '@/components/browser/useBrowser';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { addressWithIdentity } from '@/core/request/identity';
import { useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { EntryCard } from './EntryCard';
import { type StoreConfirmEntry, surveyOf } from './entry';
import { useConfirmation } from './useConfirmation';

/** A supervisor decides on the stores that the field staff entered. */
export function ConfirmStore({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Xác nhận cửa hàng mới';
  const { entries, isLoading, busy, reload, send, decide } = useConfirmation(navigation);
  const [search, setSearch] = useState('');
  const { show, browser } = useBrowser();
  const showSurvey = async (entry: StoreConfirmEntry) =>
    show({
      pageName: 'Lịch sử khảo sát',
      urlPage: await addressWithIdentity(entry.linkFormResult ?? '', surveyOf(entry)),
    });
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={!!entries && send}
        disabled={isLoading}
        busy={busy}
      />
      <SearchField placeholder="Tìm kiếm cửa hàng" value={search} onChange={setSearch} containerStyle={styles.search} />
      <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu" />
      {!isLoading && !entries && <NoRows text="" isKnown={false} onRetry={reload} />}
      {entries && (
        <GroupedList
          rows={entries}
          search={search}
          searchIn={['shopCode', 'shopName', 'address', 'employeeName']}
          empty="Không có cửa hàng chờ xác nhận"
          extraData={[busy, isLoading]}
          onRefresh={busy ? undefined : reload}
          renderRow={(entry) => (
            <EntryCard
              entry={entry}
              place={`${entries.indexOf(entry) + 1}/${entries.length}`}
              isOpen={!busy && !isLoading}
              onPress={entry.linkFormResult ? () => showSurvey(entry) : undefined}
              onDecide={(decision) => decide(entry, decision)}
            />
          )}
        />
      )}
      {browser}
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginVertical: space.s } });
