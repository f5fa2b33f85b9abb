import { isOn, recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';

export type Settings = ReturnType<typeof settingsIn>;

/** The settings of a menu item that opens a list of employees. */
export function settingsIn(reportItem: unknown) {
  const given = recordIn(reportItem) ?? {};
  return {
    hasStoreTab: isOn(given.isShowStoreSelect),
    /** Unlike in the other settings, the text "1" means no. */
    hasApproval: given.isShowConfirm === 1,
    /** A resignation is recorded as a request, with its letter. */
    isShowResign: isOn(given.isShowResign),
    isCheckResignImage: isOn(given.isCheckResignImage),
    isUseDetailReason: isOn(given.isUseDetailReason),
  };
}

export const useSettings = () => settingsIn(useAppState((state) => state.kpiinfo.reportItem));
