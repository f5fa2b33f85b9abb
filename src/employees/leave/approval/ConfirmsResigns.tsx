import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { MenuItem } from '@/core/state/types';
import { statuses, statusOf } from '../statuses';
import { RequestCard } from './RequestCard';
import { useDecisions } from './useDecisions';

type Props = Partial<ScreenProps<{ menuitem?: MenuItem } | undefined>> & {
  /** False where it is a part of another screen. */
  isShowHeader?: boolean;
};

/** Lets a supervisor approve or refuse the resignations of their employees. */
export function ConfirmsResigns({ navigation, route, isShowHeader = true }: Props) {
  if (!isShowHeader) return <Requests />;
  return (
    <Page>
      <HeaderCustom
        title={route?.params?.menuitem?.menuNameVN || 'Nhân viên từ chức'}
        leftFunc={() => navigation?.goBack()}
      />
      <Requests />
    </Page>
  );
}

function Requests() {
  const { requests, isLoading, isBusy, fault, ...decisions } = useDecisions();
  const [tab, setTab] = useState<(typeof statuses)[number]['id']>(3);
  if (!requests) {
    if (isLoading) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
    return <NoRows text="" isKnown={false} onRetry={decisions.refresh} />;
  }
  const ofTab = (id: typeof tab) => requests.filter((request) => statusOf(request).id === id);
  return (
    <>
      <ChipBar
        chips={statuses.map(({ id, tabName }) => ({ id, name: tabName, count: ofTab(id).length }))}
        chosen={[tab]}
        onPress={({ id }) => setTab(id)}
      />
      <FaultPlace value={fault}>
        <GroupedList
          rows={ofTab(tab)}
          id="id"
          extraData={isBusy}
          renderRow={(request) => (
            <RequestCard
              key={request.id}
              request={request}
              isBusy={isBusy}
              onChange={(changes) => decisions.edit(request, changes)}
              onSend={() => decisions.send(request)}
            />
          )}
          refreshing={isLoading}
          refreshTitle="Cập nhật dữ liệu..."
          onRefresh={decisions.refresh}
        />
      </FaultPlace>
    </>
  );
}
