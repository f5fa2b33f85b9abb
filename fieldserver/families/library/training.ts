import { coursesAt, exam, workForms } from '../../data/training.ts';
import { found, get, listIn, paths, post, Refusal, reply } from '../../request.ts';
import { finishTask } from '../../tasks.ts';

interface StoreTraining {
  FSMValue: number;
  dataPhoto: string;
}

interface TrainingPhoto {
  ShopId: number;
  PhotoDate: number;
  ReportId: number;
}

/** The employees who have passed the quiz. */
const passedExam = 'passedExam';

export const trainingRequests = [
  get('training/getlist', ({ base }) => found(coursesAt(base))),
  get(paths.URL_DOWNLOAD_MENULIST, () => workForms),

  post<StoreTraining>('training/uploaddata', 'once', ({ body, state }) => {
    const [photo] = listIn<TrainingPhoto>(body, 'dataPhoto');
    if (!photo) throw new Refusal(400, 'A training needs a photo.');
    finishTask(state, photo.ShopId, photo.ReportId, photo.PhotoDate);
    return reply(200, 'Đã gửi báo cáo đào tạo');
  }),

  post<{ EmployeeId?: number; ItemValue?: string | number }[]>('training/upload/fieldcoaching', 'twice', (call) => {
    const { header, body, state } = call;
    if (!body.length || body.some(({ EmployeeId, ItemValue }) => !EmployeeId || !ItemValue)) {
      throw new Refusal(400, 'Each criterion needs its "EmployeeId" and a score.');
    }
    finishTask(state, Number(header('shopId')), Number(header('reportId')));
    return reply(200, 'Đã gửi điểm đánh giá');
  }),

  get('exam/getlist', ({ employee, state }) => {
    const hasPassed = state.records(passedExam).get(employee.employeeId);
    return hasPassed ? exam.map((row) => ({ ...row, answer: row.correct, locked: 1 })) : exam;
  }),
  get('exam/check', ({ employee, state }) => found(!state.records(passedExam).get(employee.employeeId))),
  post<object>('exam/save', 'once', ({ body, employee, state }) => {
    listIn(body, 'DataExam');
    state.records(passedExam).put(employee.employeeId, 1);
    return reply(200, 'Bạn đã hoàn thành bài kiểm tra');
  }),
  post<object>('exam/trans', 'once', ({ body }) => {
    listIn(body, 'QuickData');
    return reply(200, 'Đã lưu kết quả');
  }),
];
