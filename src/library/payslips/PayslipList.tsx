import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { Button } from '@/components/view/Button';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { PayslipAPI } from '@/storage/library/PayslipAPI';
import { LockPage } from './lock/LockPage';
import { useLock } from './lock/useLock';
import { PayslipCard } from './PayslipCard';

const title = 'Quản lý lương';

/** The employee's pay, month by month. */
export function PayslipList({ navigation }: ScreenProps) {
  const lock = useLock();
  const { data: payslips = [], isLoading, hasFailed, reload } = useLoaded(() => PayslipAPI.GetPayslip().catch(told));

  const refresh = () => {
    lock.close();
    void reload();
  };
  const openMessages = () => navigation.navigate('o-payslip');

  if (!lock.isOpen) return <LockPage title={title} lock={lock} onBack={navigation.goBack} />;
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={navigation.goBack} iconRight="history" rightFunc={openMessages} />
      <GroupedList
        rows={payslips}
        id="id"
        renderRow={(item) => <PayslipCard payslip={item} onPress={() => navigation.navigate('paydetail', { item })} />}
        empty=""
        refreshing={isLoading}
        refreshTitle="Cập nhật dữ liệu"
        onRefresh={refresh}
        footer={
          isLoading || payslips.length ? undefined : (
            <>
              <NoRows text="Chưa có bảng lương" isKnown={!hasFailed} onRetry={reload} />
              <Button kind="plain" icon="folder" title="Xem trên bảng lương cũ" onPress={openMessages} />
            </>
          )
        }
      />
    </Page>
  );
}
