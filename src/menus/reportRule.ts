import { ToastError } from '@/core/overlay/toasts';
import { isOwnAddress } from '@/core/request/hosts';
import { menuPage, shortTrainingPage } from '@/core/request/identity';
import type { MenuItem, ShopInfo, WorkInfo } from '@/core/state/types';
import { GetPhotosCheckIn } from '@/storage/photos/photoReads';
import { type MenuRule, menuRule } from './menuRule';

type Store = Partial<ShopInfo>;
type Visit = Partial<WorkInfo>;

/** What a press on a report of a store opens. */
export const reportRule = (store: Store, visit: Visit): MenuRule => ({
  ...menuRule,
  isWebPage: ({ reportItem }) => !!reportItem?.startsWith('https://') || isOwnAddress(reportItem ?? ''),
  training: shortTrainingPage,
  trainingRoute: undefined,
  webPage: ({ id }) => menuPage(id ?? 0, store.shopId ?? undefined),
  paramsOf: ({ name, kpiId }) => ({ workinfo: visit, titlePage: name, reportId: kpiId }),
  async mayOpen(report) {
    if (needsCheckIn(report, store) && !(await isCheckedIn(visit))) {
      ToastError('Vui lòng check in trước khi làm báo cáo.', 'Chấm công', 'top');
      return false;
    }
    if (!report.pageName) ToastError('Chức năng chưa được phân quyền');
    return !!report.pageName;
  },
});

/** In a store outside the user's route, no report needs a check-in. */
const needsCheckIn = ({ fistTask }: MenuItem, { isAnotherRoute }: Store) =>
  Number(fistTask) === 1 && Number(isAnotherRoute) !== 1;

const isCheckedIn = async ({ shopId, workDate }: Visit) => (await GetPhotosCheckIn(shopId, workDate, 1)).length > 0;
