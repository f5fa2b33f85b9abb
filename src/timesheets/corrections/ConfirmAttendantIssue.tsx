import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageInfo } from '@/core/overlay/dialogs';
import { DaysScreen } from './DaysScreen';
import { DecisionForm } from './DecisionForm';
import type { Status } from './days';
import { SentDay } from './SentDay';
import { useDays } from './useDays';
import { useEntries } from './useEntry';

const shown: readonly Status[] = [2, 3, 4, 5];

/** A manager approves or rejects what the employees propose. */
export function ConfirmAttendantIssue(props: ScreenProps) {
  const days = useDays({ statuses: shown, tellFailure: MessageInfo });
  const entries = useEntries<{ note: string }>(props.navigation);
  return (
    <DaysScreen
      {...props}
      title="Xác nhận chấm công"
      shown={shown}
      days={days}
      renderDay={(day) =>
        day.tabId === 2 ? <DecisionForm day={day} entries={entries} days={days} /> : <SentDay day={day} />
      }
    />
  );
}
