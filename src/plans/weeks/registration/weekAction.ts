import { isOn } from '@/core/format/read';
import type { PgPlanRow, PlanConfig, PlanWeek } from '@/storage/plans/shiftPlans';
import type { WeekKind } from './kinds';

interface Week {
  week?: PlanWeek;
  rows: readonly PgPlanRow[];
  config?: PlanConfig;
}

/** The icon of the button: "copy" copies the last registered week, the others save this one. */
type Action = 'copy' | 'cloud-upload-alt' | 'save';

function byFlags({ isWeekNow, disableCopyButton, checkSaveWeek }: PlanWeek, isEmpty: boolean): Action | undefined {
  const mayCopy = !isOn(disableCopyButton);
  if (!mayCopy && !isOn(checkSaveWeek)) return;
  return mayCopy && isEmpty && isOn(isWeekNow, 0) ? 'copy' : 'cloud-upload-alt';
}

function byConfig({ isCopy, inWeek }: PlanConfig, isEmpty: boolean): Action | undefined {
  if (!isOn(isCopy)) return;
  if (isOn(inWeek)) return 'cloud-upload-alt';
  return isEmpty ? 'copy' : 'save';
}

/** What can be done with a week as a whole; undefined if nothing can. */
export function weekAction({ week, rows, config }: Week, kind: WeekKind) {
  if (!kind.ignoresLock && isOn(rows[0]?.isLockSavePlan)) return;
  if (kind.hasConfig) return config && byConfig(config, !rows.length);
  return week && byFlags(week, !rows.length);
}
