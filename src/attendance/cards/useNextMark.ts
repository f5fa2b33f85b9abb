import { useRef } from 'react';
import { runChecks } from '@/core/checks/checks';
import { useEvent } from '@/core/events/hooks';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { device } from '@/platform/device';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import type { ATTENDANT } from '@/storage/attendance/kinds';
import { storeSettings } from '@/storage/visits/storeSettings';
import { cameraSettings } from '../camera/cameraSettings';
import { markChecks } from '../checks/markChecks';
import type { TrackingParams } from '../position/LocationTracking';
import { showTasks } from './TaskSheet';

export type AskNote = (kind: keyof typeof ATTENDANT, title: string) => void;

/** Takes the next mark of the visit: the checks, perhaps a note, and the camera. */
export function useNextMark(navigation: Navigation, marks: PhotoInfo[], askNote: AskNote) {
  const dispatch = useAppDispatch();
  const store = useAppState((state) => state.shopinfo) ?? {};
  const visit = useAppState((state) => state.workinfo);
  const pressed = useRef<number>(undefined);
  const [busy, run] = useBusy();

  const openReport = async (row: MenuItem) => {
    await dispatch(AppCreateAction.SetKpiInfo(row));
    if (row.pageName) {
      navigation.navigate(row.pageName, { workinfo: visit, titlePage: row.name, reportId: row.kpiId });
    }
  };

  const isTaken = async (markIndex: number) => {
    const { shopId = 0, workDate } = visit;
    const taken = await AttendantAPI.GetAttendant({ shopId }, workDate ?? 0);
    return taken.some(({ photoType }) => Number(photoType) === markIndex);
  };

  const openCamera = (markIndex: number, more: Pick<TrackingParams, 'guiId' | 'photoDesc'>) => {
    // The checks may take long. The user may have left meanwhile, and would take the photo for another store.
    if (!navigation.isFocused()) return;
    const params: TrackingParams = {
      reportId: 1,
      photoType: markIndex,
      shopId: visit.shopId,
      shopCode: visit.shopCode,
      shopLat: store.latitude,
      shopLong: store.longitude,
      shopinfo: store,
      lengthJson: cameraSettings(store).lengthJson,
      ...more,
    };
    navigation.navigate(storeSettings(store).locationTracking === 1 ? 'locationtracking' : 'Camera', params);
  };

  const take = async (markIndex: number) => {
    if (visit.workDate !== today()) return ToastError('Bạn không được chấm công ngày cũ');
    pressed.current = markIndex;
    const step = { markIndex, marks, store, visit, settings: storeSettings(store), openReport, showTasks };
    if (!(await runChecks(markChecks, step, { askNote: askNote as (kind: string, title: string) => void }))) return;
    if ((await isTaken(markIndex)) || !(await locationAllowed())) return ToastError(notAllowed);
    openCamera(markIndex, { guiId: await device.uniqueId() });
  };

  const takeWithNote = async (photoDesc: string) => {
    const markIndex = pressed.current;
    if (markIndex === undefined) return;
    if (await isTaken(markIndex)) return ToastError(notAllowed);
    openCamera(markIndex, { photoDesc });
  };
  useEvent('CAMERA_NOTE', (note) => void run(() => takeWithNote(note)));

  return { busy, take: (markIndex: number) => run(async () => take(markIndex)) };
}

/** A user who refused the location when the visit was opened can still allow it here. */
const locationAllowed = async () =>
  (await checkPermission('location')) === 'granted' || (await requestPermission('location')) === 'granted';

const notAllowed = 'Vui lòng kiểm tra lại quyền truy cập vị trí của thiết bị';
