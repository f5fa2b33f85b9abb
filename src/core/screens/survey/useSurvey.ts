import { useEffect, useState } from 'react';
import { plainAlert } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import { type FormNow, GetFormStatus } from '@/core/request/forms';
import { addressWithIdentity } from '@/core/request/identity';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';

/**
 * The address of the survey's form for this employee, and `finish`, which closes the survey if the server has the
 * answers.
 */
export function useSurvey({ id = 0, publicUrl = '' }: Partial<FormNow>) {
  const dispatch = useAppDispatch();
  const ShopId = useAppState((state) => state.shopinfo?.shopId ?? 0);
  const [address, setAddress] = useState<string>();
  // The user may have filled in half of the form.
  useUnsaved(useAppState((state) => state.formstatus));

  useEffect(() => {
    let wanted = true;
    const record = ({ employee }: { employee: { accountId?: number; employeeId?: number } }) => ({
      AccountId: employee.accountId,
      EmployeeId: employee.employeeId,
      ShopId,
    });
    void addressWithIdentity(publicUrl, { joiner: '&appShare=', record }).then((full) => wanted && setAddress(full));
    return () => {
      wanted = false;
    };
  }, [publicUrl, ShopId]);

  const finish = async () => {
    const completions = await GetFormStatus(id);
    if (!completions.length) return plainAlert('Bạn chưa thực hiện khảo sát & gửi bản khảo sát');
    await dispatch(AppCreateAction.SetFormStatus(false));
    ToastSuccess('Hoàn thành', 'Cám ơn bạn đã hoàn thành bài khảo sát');
  };
  return { address, finish };
}
