import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { photos, taskList, workResults } from '../tables';
import { isAccepted } from '../visits/reportState';
import { UploadDataTraining, updateFSMValue } from './storeTraining';

jest.mock('@/core/overlay/toasts');

const visit = { workId: 3, shopId: 5, workDate: 20270101, guiid: 'visit', reportId: 771 };
const photo = { shopId: 5, photoDate: 20270101, photoType: 'FRONT', dataUpload: 0, fileUpload: 0 };

test.each([
  [12, { status: 200, messeger: 'Đã gửi' }, [1, 0], 1],
  [null, { status: 500, messeger: 'Hết hạn' }, [0, 0], 0],
])(
  'the photos of a training are sent with its count %p, and the server replies %p',
  async (count, reply, marks, taskDone) => {
    eraseDatabases();
    await UpGradeDB();
    await Insert(photos, [
      { ...photo, reportId: 771, photoPath: 'file://Photo/a.jpg' },
      { ...photo, reportId: 201, photoPath: 'file://Photo/b.jpg' },
    ]);
    await Insert(taskList, [{ shopId: 5, reportId: 771, taskDone: 0 }]);
    await Insert(workResults, [{ workId: 3, shopId: 5, workDate: 20270101 }]);
    await updateFSMValue(visit, count);
    let sent = { FSMValue: -1, dataPhoto: '' };
    globalThis.fetch = async (_, options) => {
      sent = JSON.parse(String(options?.body));
      return Response.json(reply);
    };
    await UploadDataTraining(visit);
    expect(sent.FSMValue).toBe(count ?? 0);
    expect(JSON.parse(sent.dataPhoto)).toMatchObject([
      { PhotoPath: '/uploaded/20270101/a.jpg', Guiid: 'visit', ReportId: 771 },
    ]);
    expect(await query('SELECT dataUpload FROM photos ORDER BY id')).toEqual(
      marks.map((dataUpload) => ({ dataUpload })),
    );
    expect(await query('SELECT taskDone FROM taskList')).toEqual([{ taskDone }]);
    expect(await isAccepted(visit)).toBe(taskDone === 1);
  },
);
