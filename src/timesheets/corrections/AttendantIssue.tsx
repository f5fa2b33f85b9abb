import { useEffect } from 'react';
import { Button } from '@/components/view/Button';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { masterLists } from '../masterLists';
import { type Entry, withdrawalOf } from './changes';
import { DaysScreen } from './DaysScreen';
import type { Status } from './days';
import { useKeptEvidence } from './keptEvidence';
import { ProposalForm } from './ProposalForm';
import { SentDay } from './SentDay';
import { useDays } from './useDays';
import { useEntries } from './useEntry';

const shown: readonly Status[] = [1, 2, 3, 4, 5];

/** Lets an employee propose corrections of their own timesheet. */
export function AttendantIssue(props: ScreenProps) {
  const days = useDays({ statuses: shown, isLenient: true, tellFailure: ToastError });
  const entries = useEntries<Entry>(props.navigation);
  useKeptEvidence(days.days[1]);
  // Loads the shifts and reasons before the user needs them.
  useEffect(() => void masterLists(), []);
  return (
    <DaysScreen
      {...props}
      title="Đề xuất chấm công"
      shown={shown}
      days={days}
      renderDay={(day) =>
        day.tabId === 1 ? (
          <ProposalForm day={day} entries={entries} days={days} />
        ) : (
          <SentDay day={day} isOwn>
            {day.tabId === 2 && (
              <Button
                kind="quiet"
                icon="undo"
                title="Hủy đề xuất"
                busy={days.isChanging}
                onPress={() => days.change(withdrawalOf(day))}
              />
            )}
          </SentDay>
        )
      }
    />
  );
}
