import { isOn, recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';

export type Settings = ReturnType<typeof settingsIn>;

/** What a menu item offers for the employees that it opens. */
export function settingsIn(reportItem: unknown) {
  const given = recordIn(reportItem) ?? {};
  return {
    hasStoreTab: isOn(given.isShowStoreSelect),
    /** Servers that write a text here mean no. */
    hasApproval: given.isShowConfirm === 1,
    /** A resignation is recorded as a request, with its letter. */
    isShowResign: isOn(given.isShowResign),
    isCheckResignImage: isOn(given.isCheckResignImage),
    isUseDetailReason: isOn(given.isUseDetailReason),
  };
}

export const useSettings = () => settingsIn(useAppState((state) => state.kpiinfo.reportItem));
