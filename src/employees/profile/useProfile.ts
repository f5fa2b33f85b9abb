import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import { EmployeeAPI, type ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { withoutNamed } from '@/storage/send/namedPhotos';
import { useSending } from '@/storage/send/underway';
import { textIn, userOf } from './rules';

export type Profile = ReturnType<typeof useProfile>;

/** Loads the employee's own data and saves changes of it. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const user = useAppState((state) => state.userinfo);
  const [isWorking, run] = useSending('profile');
  const show = (record: ProfileRecord) => void dispatch(AppCreateAction.SetUserInfo(userOf(user, record)));
  const find = async () => {
    const profile = await EmployeeAPI.getDataEmployeeInfo();
    show(profile.record);
    return profile;
  };
  const { data, isLoading, reload, change } = useLoaded(() => find().catch(told));

  /** After a lost answer: loads the profile again and returns its record, or undefined if that fails. */
  const look = async () => {
    const profile = await find().catch(() => undefined);
    if (profile) change(() => profile);
    return profile?.record;
  };

  /** Sends the whole record with the changed values. Returns whether the server has them. */
  const save = async (values: ProfileRecord, photos: PhotoInfo[] = []) => {
    if (!data) return false;
    const record = { ...data.record, ...values };
    const { isAccepted, isLost, text } = await EmployeeAPI.saveDataEmployeeInfo(record, photos);
    if (isAccepted) {
      change((profile) => ({ ...profile, record }));
      show(record);
    }
    const now = isLost ? await look() : undefined;
    const hasArrived = !!now && Object.keys(values).every((name) => textIn(now[name]) === textIn(values[name]));
    if (hasArrived) await withoutNamed(photos, now);
    const isSaved = isAccepted || hasArrived;
    if (isSaved) ToastSuccess(hasArrived ? 'Đã gửi dữ liệu lên hệ thống' : text, 'Thông báo', 'top');
    else ToastError(text, 'Lỗi dữ liệu', 'top');
    return isSaved;
  };
  return {
    data,
    record: data?.record ?? {},
    /** While the profile is loaded or sent, nothing may be changed, because the change would get lost. */
    isBusy: isLoading || isWorking,
    isLoading,
    run,
    reload,
    look,
    save,
  };
}
