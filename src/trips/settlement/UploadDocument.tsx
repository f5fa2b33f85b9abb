import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Tabs } from '@/components/tabs/Tabs';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import { useWayBack } from '@/core/navigation/leaving';
import { ToastError } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { ViewItemBill } from './bill/ViewItemBill';
import { costTabs, isReturned } from './bills';
import type { TripDocument } from './documents';
import { TripActions } from './trip/TripActions';
import { TripSummary } from './trip/TripSummary';
import { ViewListReturn } from './trip/ViewListReturn';

interface Props {
  document: TripDocument;
  onClose: () => void;
}

/** The bills of a trip by kind of cost, and the actions for the whole trip. */
export function UploadDocument({ document, onClose }: Props) {
  const { detail } = document;
  const [busy, run] = useBusy();
  const [isActing, setActing] = useState(false);
  const leave = () => (busy ? ToastError('Đang gửi chứng từ, vui lòng đợi') : onClose());
  useWayBack(true, leave);
  const tabs = costTabs(detail);
  const returned = isReturned(detail) ? tabs.filter(({ cost }) => isReturned(cost)) : [];
  // Begin with the costs that have to be corrected.
  const [index, setIndex] = useState(() => tabs.findIndex(({ key }) => key === returned[0]?.key));
  const mayAct = [detail.isCanCancel, detail.isCanNext].some((flag) => isOn(flag));
  return (
    <Page>
      <HeaderCustom
        title="Chi tiết chứng từ"
        leftFunc={leave}
        iconRight="pen"
        rightFunc={mayAct && (() => setActing(!isActing))}
      />
      <Tabs
        header={
          <>
            {isActing && <TripActions document={document} busy={busy} run={run} onSettled={onClose} />}
            <TripSummary detail={detail} />
            {returned.length > 0 && <ViewListReturn names={returned.map(({ nameVN }) => nameVN)} />}
          </>
        }
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        renderPage={({ cost, ...tab }) => (
          <ViewItemBill document={document} tab={tab} cost={cost} busy={busy} run={run} />
        )}
      />
    </Page>
  );
}
