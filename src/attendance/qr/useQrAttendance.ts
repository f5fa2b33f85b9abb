import { emit } from '@/core/events/events';
import { useEvent } from '@/core/events/hooks';
import { dayjs, today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { device } from '@/platform/device';
import { askRealTime } from '@/storage/rawReports/loaders';
import { REPORT } from '@/storage/rawReports/REPORT';

/** The mark that the server expects next. */
interface QRAttendanceConfig {
  id?: number;
  /** The text of the code, and the name of this kind of attendance. */
  typeAttendant?: string;
  titleAttendant?: string;
  color?: string;
  notifySuccess?: string;
}

/** A mark that the server has, with the texts to show. */
export interface PastMark {
  typeAttendant: string;
  time: string;
  date: string;
  color: string;
}

interface QRAttendanceMark {
  typeAttendantId?: number;
  typeAttendant: string;
  timeAttendant: string;
  color: string | null;
  deviceId: string;
}

interface Served {
  jsonConfig?: string | null;
  jsonData?: string | null;
  /** 1: no more marks. */
  isLockReport?: number;
  /** 1: marks are sent without a question. */
  isLockQuestion?: number;
}

const shopId = 0;
const tell = 'Thông báo';

/** Loads and records attendance by QR code. The marks are saved on the server only. */
export function useQrAttendance() {
  const reportId = useAppState((state) => state.kpiinfo.id);
  const {
    data: served,
    isLoading,
    hasFailed,
    reload,
  } = useLoaded(async () => {
    const { data } = await askRealTime<Served>({ shopId, reportId, workDate: today() });
    return data?.[0];
  });
  const [isSending, run] = useBusy();
  const [config = {}] = listIn<QRAttendanceConfig>(served?.jsonConfig) ?? [];

  useEvent('RELOAD_DATA', () => void reload());

  const record = async (code: string) => {
    if (code !== config.typeAttendant) {
      return ToastError('Mã QR bạn quét không khớp với tình trạng chấm công hiện tại!', tell, 'top');
    }
    const mark: QRAttendanceMark = {
      typeAttendantId: config.id,
      typeAttendant: code,
      timeAttendant: dayjs().format('YYYY-MM-DD HH:mm:ss'),
      color: config.color ?? null,
      deviceId: await device.uniqueId(),
    };
    const question = `Bạn có muốn gửi dự liệu ${code}, vào lúc ${mark.timeAttendant} không?`;
    if (served?.isLockQuestion !== 1 && !(await confirm('Gửi dữ liệu', question))) return;
    const reply = await REPORT.UploadDataRaw_Realtime([mark], { shopId, auditDate: today() }, reportId);
    // The server may have the mark even if no answer came.
    emit('RELOAD_DATA');
    if (statusOf(reply) !== 200) return ToastError(textOf(reply), tell, 'top');
    ToastSuccess(config.notifySuccess || 'Đã gửi dữ liệu lên hệ thống', tell, 'top');
  };
  useEvent('QR_SEND_DATA', (code) => void run(() => record(code)));

  return {
    marks: served && (listIn<PastMark>(served.jsonData) ?? []),
    config,
    /** A user who does not see the latest marks might record one twice. */
    isLocked: isSending || isLoading || hasFailed || served?.isLockReport === 1,
    isLoading,
    hasFailed,
    load: reload,
  };
}
