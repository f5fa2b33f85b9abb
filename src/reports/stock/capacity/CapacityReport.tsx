import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import type { Check } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { type CapacityRow, GetItemCapacity, UpdateItemCapacity, uploadItemCapacity } from '@/storage/stock/capacity';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { asksToSend } from '../../kit/rules/usual';
import { type Picked, StorePicker } from './StorePicker';

const isEntered: Check<Partial<CapacityRow>> = ({ capacityValue }) =>
  typeof capacityValue !== 'number' && { text: 'Bạn chưa nhập số Capacity', by: 'toast' };

const checks = [isEntered, asksToSend('Gửi báo cáo', 'Có', 'Không')];

/** The capacity of the current store. Without a current store, the user picks one. */
export function CapacityReport({ navigation, route }: ScreenProps<{ menuitem?: MenuItem } | undefined>) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const visit = useAppState((state) => state.workinfo);
  const [picked, setPicked] = useState<Picked>({});
  const isDaily = Number(shop.shopId) > 0;
  const store = isDaily ? shop : picked.store;
  const shopId = Number(store?.shopId) || 0;
  const workDate = (isDaily && visit.workDate) || today();
  const reportId = useAppState((state) => state.kpiinfo.id);

  const [isSent, setSent] = useState<boolean>();
  const report = useVisitReport<Partial<CapacityRow>>({
    closedBy: isDaily ? ['otherDay'] : [],
    isSent,
    read: (): Partial<CapacityRow> => row ?? {},
    checks,
    send: async () => {
      const { provinceCode = 0, provinceName = null } = picked.province ?? {};
      const type = isDaily ? 'DAILY' : 'MONTHLY';
      const form = { workDate, provinceCode, provinceName, shopId, shopName: store?.shopName ?? null, type } as const;
      if (await uploadItemCapacity(form, reportId)) await reload();
    },
  });
  const { rows, edit, reload } = useReportRows<CapacityRow>({
    report: { ...report, visit: { shopId, reportId, workDate } },
    load: async () => {
      const found = await GetItemCapacity({ shopId, workDate });
      setSent(found.isUploaded === 1);
      return [found];
    },
    version: `${shopId} ${workDate}`,
    id: 'shopId',
    save: (row, values) => UpdateItemCapacity({ shopId: row.shopId, workDate: row.workDate, ...values }),
  });
  // While another store's row is being read, `rows` still has that of the previous store.
  const row = rows?.find((one) => one.shopId === shopId);
  const field = { editable: report.isOpen && shopId > 0, containerStyle: styles.field };
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.menuitem?.menuNameVN} isLoading={!rows}>
      <FormScroll contentContainerStyle={styles.form}>
        {!isDaily && <StorePicker picked={picked} onPick={setPicked} />}
        {row && (
          <>
            <FormGroup
              {...field}
              title="Số Capacity"
              isRequire
              iconName="keyboard"
              keyboardType="numeric"
              value={row.capacityValue}
              handleChangeForm={(text) => edit(row, { capacityValue: wholeNumber(text) })}
            />
            <FormGroup
              {...field}
              title="Ghi chú"
              isRequire
              multiline
              iconName="keyboard"
              value={row.note ?? ''}
              handleChangeForm={(note) => edit(row, { note })}
            />
          </>
        )}
      </FormScroll>
    </ReportPage>
  );
}

function wholeNumber(text: string) {
  const value = Number.parseInt(text, 10);
  return Number.isNaN(value) ? null : value;
}

const styles = StyleSheet.create({
  form: { gap: space.l, padding: space.l },
  field: { minHeight: 72 },
});
