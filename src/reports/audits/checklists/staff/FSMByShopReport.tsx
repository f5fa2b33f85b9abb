import { useState } from 'react';
import { useOnFault } from '@/components/form/fault';
import { Tabs } from '@/components/tabs/Tabs';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useDraft } from '@/storage/drafts/useDraft';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { getCategoryPromotion } from '@/storage/queries/products';
import { ReportPage } from '../../../kit/frame/ReportPage';
import { told } from '../fieldStaff';
import { ReportPhotos } from '../ReportPhotos';
import { useChecklist } from '../useChecklist';
import { StaffList } from './StaffList';
import { type Begun, photoType, type StaffCategory, type StaffSettings, staffChecks, staffOf } from './staff';

/** The field staff at a store, category by category: how many there are, their names and phone numbers. */
export function FSMByShopReport({ navigation }: ScreenProps) {
  const settings = recordIn<StaffSettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const reportId = useAppState((state) => state.kpiinfo.id);
  const day = useAppState((state) => state.workinfo);
  const begun = useDraft<Begun>(draftOfDay(day, `STAFF${reportId}D`));
  const {
    rows: categories,
    edit,
    report,
    isLoading,
  } = useChecklist({
    seed: getCategoryPromotion,
    told,
    factsOf: (rows: StaffCategory[]) => ({ categories: rows, begun: begun.now(), settings }),
    checks: staffChecks,
  });
  const { visit, isOpen, fault } = report;

  const [index, setIndex] = useState(0);
  useOnFault(fault, ({ at: { category } }) => {
    const index = categories.findIndex(({ id }) => String(id) === category);
    if (index >= 0) setIndex(index);
  });

  const change = ({ id }: StaffCategory, changed: (now: StaffCategory) => Partial<StaffCategory>) => {
    // The fault is marked at the number, but a change to the names may correct it, too.
    fault?.end();
    edit((all) => all.map((one) => (one.id === id ? { ...one, ...changed(one) } : one)));
  };
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading}>
      <Tabs
        tabs={categories.map((category) => ({
          key: String(category.id),
          title: category.name ?? '',
          count: staffOf(category).length || undefined,
          category,
        }))}
        index={index}
        onIndex={setIndex}
        header={<ReportPhotos visit={visit} isOpen={isOpen} photoType={photoType} byCamera />}
        renderPage={({ category }) => (
          <StaffList
            category={category}
            isOpen={isOpen}
            begun={begun.value?.[String(category.id)]}
            onBegun={(entry) => {
              const isTyped = entry?.name || entry?.phone;
              void begun.write({ [String(category.id)]: isTyped ? entry : undefined });
            }}
            onCount={(quantityFSM) => change(category, () => ({ quantityFSM }))}
            onChange={(next) => change(category, (now) => ({ listEmployees: JSON.stringify(next(staffOf(now))) }))}
          />
        )}
      />
    </ReportPage>
  );
}
