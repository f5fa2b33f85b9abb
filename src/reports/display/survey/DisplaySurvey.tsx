import type { Check, Checks } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import type { PhotoSettings } from '@/photos/report/groups';
import {
  getDisplaySurveyResult,
  reopenDisplaySurvey,
  type SurveyAnswer,
  uploadDisplaySurvey,
} from '@/storage/display/survey';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { enoughPhotos, inLines, photosBySettings } from '../../kit/rules/photos';
import { lastQuestion } from '../../kit/rules/usual';
import { firstOpen, isHidden, surveyRows } from './questions';
import { SurveyQuestions } from './SurveyQuestions';

interface Settings extends PhotoSettings {
  /** The programmes whose questions are asked, separated by commas. */
  DisplayId?: string | number;
}

interface Facts {
  rows: readonly SurveyAnswer[];
  photos: readonly PhotoInfo[];
}

const isAnswered: Check<Facts> = ({ rows }) => {
  const row = firstOpen(rows);
  const text = 'Bạn phải hoàn thành các khảo sát có chấm đỏ trước khi gửi!!';
  return row && { text, by: 'toast', title: 'Thông báo', at: { row, field: String(row.id) } };
};

const checksOf = (settings: Settings): Checks<Facts> => [
  isAnswered,
  enoughPhotos(
    () => photosBySettings(settings),
    (missing) => ({ ...inLines(missing), by: 'info', title: 'Chú ý' }),
  ),
  ...lastQuestion,
];

/** The questions of a store's display programmes, with photos. */
export function DisplaySurvey({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const settings = recordIn<Settings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const programmes = settings.DisplayId;
  const { data: answers, reload } = useLoaded(() => getDisplaySurveyResult(visit, programmes));
  const report = useVisitReport<Facts>({
    closedBy: ['otherDay', 'lock'],
    isSent: answers && answers[0]?.upload === 1,
    reopen: ({ visit }) => reopenDisplaySurvey(visit, programmes).then(reload),
    read: async ({ visit }) => ({
      rows: await surveyRows(visit, programmes),
      photos: await getAllPhotos(visit.reportId, visit.shopId, visit.workDate),
    }),
    checks: checksOf(settings),
    send: ({ rows }, { visit }) =>
      uploadDisplaySurvey(
        rows.filter((row) => !isHidden(row)),
        visit,
        reload,
      ),
  });
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!answers}>
      <EntriesAndPhotos navigation={navigation} isClosed={report.isClosed}>
        <SurveyQuestions report={report} programmes={programmes} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
