import type { ScreenProps } from '@/core/navigation/navigation';
import { getListDisplayByModel, uploadDataDisplayByModel } from '@/storage/display/models';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import type { ListInput } from '../../kit/rules/entries';
import { has } from '../../kit/rules/rows';
import { useDisplaySettings } from '../frame/settings';
import { checksOf, type ModelFacts } from './checks';
import { InputDisplayByModel } from './InputDisplayByModel';

const listInput: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'displayValue' },
  { id: 2, name: 'Tồn kho', displayType: 'quantityStock' },
  { id: 3, name: 'Thực bán', displayType: 'priceValue' },
];

/** What is displayed of each model of every brand, with the labels on it and photos. It may be sent on any day. */
export function DisplayByModel({ navigation }: ScreenProps) {
  const report = useVisitReport<ModelFacts>({
    closedBy: [],
    read: async ({ visit }) => ({
      rows: await getListDisplayByModel(visit),
      photos: await getAllPhotos(visit.reportId, visit.shopId, visit.workDate),
    }),
    checks: checksOf(useDisplaySettings()),
    send: ({ rows }, { visit }) =>
      uploadDataDisplayByModel(
        rows.filter(({ quanity }) => has(quanity)),
        visit,
      ),
  });
  return (
    <ReportPage navigation={navigation} report={report}>
      <EntriesAndPhotos navigation={navigation} isClosed={report.isSent}>
        <InputDisplayByModel report={report} listInput={listInput} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
