import { TabForm } from '@/components/tabs/TabForm';
import { agrees, online } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { PhotoItems } from '@/photos/groups/PhotoItems';
import { getDisplayResult } from '@/storage/display/entries';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../frame/ReportPage';
import { useVisitReport } from '../frame/useVisitReport';
import type { ListInput } from '../rules/entries';
import { InputDisplayStock } from './InputDisplayStock';

const pages = [
  { key: 'first', title: 'Nhập Liệu' },
  { key: 'second', title: 'Hình Ảnh' },
];

const listInput: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quanity' },
  { id: 2, name: 'Tồn kho', displayType: 'quantityStock' },
  { id: 3, name: 'Đề xuất', displayType: 'quantitySuggest' },
  { id: 4, name: 'Thực bán', displayType: 'price' },
  { id: 5, name: 'FSM Incentive', displayType: 'fsmValue' },
];

const checks = [
  agrees('Chú ý', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?'),
  online('toast'),
];

/** Display, stock and prices of the own brand's products, with photos. */
export function DisplayAndStock({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const { data: first, reload } = useLoaded(async () => (await getDisplayResult(visit))[0] ?? { upload: 0 });
  const report = useVisitReport({
    isSent: first && first.upload === 1,
    read: ({ visit }) => getDisplayResult(visit),
    checks,
    send: (rows, { visit }) => UploadController.DataDisplay(rows, visit, reload),
  });
  const Status = report.isSent || report.isOtherDay ? 1 : 0;
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!first}>
      <TabForm
        key={Status}
        routes={pages}
        positionTabBar="bottom"
        swipeEnabled={false}
        renderScene={({ key }) =>
          key === 'first' ? (
            <InputDisplayStock Status={Status} listInput={listInput} />
          ) : (
            <PhotoItems navigation={navigation} route={{ name: key, params: { Status } }} usedHeader={false} />
          )
        }
      />
    </ReportPage>
  );
}
