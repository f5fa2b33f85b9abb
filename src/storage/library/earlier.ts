// What earlier screens checked before a quiz or a test.
import { ask, get } from '@/core/request/ask';
import type { ReportVisit } from '../send/sendReport';
import { trainingPhotos } from './storeTraining';

/** Whether there is a quiz to take. */
export const checkExam = () => ask(get('exam/check'), {}, (reply) => reply);

/** Why a test can't begin yet, "" when it can. */
export const checkTakePhotoTraining = async (visit: ReportVisit) =>
  (await trainingPhotos(visit)).length
    ? ''
    : 'Vui lòng chụp tối thiểu 1 tấm hình Đào tạo cửa hàng trước khi làm bài kiểm tra';
