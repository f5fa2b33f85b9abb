import { useEffect, useEffectEvent, useState } from 'react';
import { Tabs } from '@/components/tabs/Tabs';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { getCategoryPromotion } from '@/storage/queries/products';
import { getDataPhotoByReport } from '@/storage/reports/rawReports';
import { useRawReport } from '@/storage/reports/useRawReport';
import { ReportPage } from '../../frame/ReportPage';
import { useVisitReport } from '../../frame/useVisitReport';
import { agreesToSend } from '../../groupedRows/checks';
import { StaffList } from './StaffList';
import { StaffPhotos } from './StaffPhotos';
import { type Facts, type StaffCategory, type StaffSettings, staffChecks, staffOf } from './staff';

const checks = [...staffChecks, agreesToSend];
const told = {
  accepted: () => ToastSuccess('Đã gửi dữ liệu lên hệ thống', 'Thông báo', 'top'),
  refused: () => ToastError('Xảy ra lỗi khi gửi dữ liệu lên hệ thống!', 'Thông báo', 'top'),
};

/** The field staff at a store, category by category: how many there are, their names and phone numbers. */
export function FSMByShopReport({ navigation }: ScreenProps) {
  const settings = recordIn<StaffSettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const {
    rows: categories = [],
    isSent,
    edit,
    send,
  } = useRawReport<StaffCategory>({ seed: getCategoryPromotion, told });
  const report = useVisitReport<Facts>({
    isSent,
    closedBy: [],
    read: async ({ visit }) => ({
      categories,
      settings,
      photos: await getDataPhotoByReport(visit.reportId, visit.shopId, visit.workDate),
    }),
    checks,
    send: () => send(),
  });
  const { visit, isOpen, fault } = report;

  const [index, setIndex] = useState(0);
  const showFault = useEffectEvent(() => {
    const place = categories.findIndex(({ id }) => String(id) === fault?.at.category);
    if (place >= 0) setIndex(place);
  });
  useEffect(() => {
    if (fault) showFault();
  }, [fault]);

  const change = ({ id }: StaffCategory, changed: (now: StaffCategory) => Partial<StaffCategory>) => {
    // A name may mend what was refused of the number.
    fault?.end();
    edit((all) => all.map((one) => (one.id === id ? { ...one, ...changed(one) } : one)));
  };
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isSent === undefined}>
      <Tabs
        tabs={categories.map((category) => ({
          key: String(category.id),
          title: category.name ?? '',
          count: staffOf(category).length || undefined,
          category,
        }))}
        index={index}
        onIndex={setIndex}
        header={<StaffPhotos visit={visit} isOpen={isOpen} />}
        renderPage={({ category }) => (
          <StaffList
            category={category}
            isOpen={isOpen}
            onCount={(quantityFSM) => change(category, () => ({ quantityFSM }))}
            onChange={(next) => change(category, (now) => ({ listEmployees: JSON.stringify(next(staffOf(now))) }))}
          />
        )}
      />
    </ReportPage>
  );
}
