import { LoadingView } from '@/components/loading/LoadingView';
import { recordIn } from '@/core/format/read';
import type { StepProps } from '../model/context';
import { StepPage } from '../parts/StepPage';
import { ItemTripResults } from './ItemTripResults';
import { useTripSend } from './useTripSend';

/** The last step of a trip: a summary, from which the user sends it. */
export function TripResult(props: StepProps) {
  const { trip, busy, isSent, send } = useTripSend(props);
  return (
    <StepPage step="result" busy={busy} onBack={() => busy || props.onBack()} onForward={send}>
      {isSent ? (
        <LoadingView isLoading title="Đang cập nhật dữ liệu đăng kí" />
      ) : (
        <ItemTripResults tripResult={trip} quotaData={recordIn(props.context.head.quotaData)} />
      )}
    </StepPage>
  );
}
