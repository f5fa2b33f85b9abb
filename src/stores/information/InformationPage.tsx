import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { useAppState } from '@/core/state/store';
import { InformationTabs } from './InformationTabs';
import type { Information } from './useInformation';

interface Props {
  form: Information;
  maySend?: boolean;
  onBack: () => void;
}

/** The screen with the form about a store, and the button to send it. */
export function InformationPage({ form, maySend = true, onBack }: Props) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { fields, values, isLoading, hasFailed, reload, edit, busy, send } = form;
  const isThere = !isLoading && !!values && fields.length > 0;
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={onBack}
        iconRight="cloud-upload-alt"
        rightFunc={isThere && maySend && (() => void send())}
        busy={busy}
      />
      <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu" />
      {!isLoading && !isThere && <NoRows text="Không có dữ liệu" isKnown={!hasFailed} onRetry={reload} />}
      {isThere && (
        <FaultPlace value={form.fault}>
          <InformationTabs fields={fields} values={values} isOpen={!busy} onChange={edit} />
        </FaultPlace>
      )}
    </Page>
  );
}
