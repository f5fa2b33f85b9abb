import type { Check, Checks } from '@/core/checks/checks';
import { groupedBy } from '@/core/format/lists';
import { Capitalize, phrase } from '@/core/format/text';
import { optionConfirm } from '@/core/overlay/dialogs';
import type { Installable, InstalledPOP } from '@/storage/materials/installPOP';
import { asksToSend } from '../../kit/rules/usual';

/** Material with what the visit has entered of it. */
export type InstallRow = Installable & Partial<Pick<InstalledPOP, 'installQuantity' | 'reasonId' | 'reasonName'>>;

export const withEntries = (items: readonly Installable[], entries: readonly InstalledPOP[]): InstallRow[] =>
  items.map((item) => {
    const entry = entries.find(({ popId }) => popId === item.popId);
    if (!entry) return item;
    const { installQuantity, reasonId, reasonName } = entry;
    return { ...item, installQuantity, reasonId, reasonName };
  });

const isCounted = ({ installQuantity }: Pick<InstallRow, 'installQuantity'>) => (installQuantity ?? null) !== null;

/** A tab for each group. It also shows groups whose names contain its own, but counts only its own entries. */
export const tabsOf = (rows: readonly InstallRow[]) =>
  [...groupedBy(rows, 'groupName')].map(([name, own]) => {
    const key = String(name ?? '');
    const count = own.filter(isCounted).length;
    return {
      key,
      title: Capitalize(key) + (count ? `(${count})` : ''),
      rows: rows.filter(({ groupName }) => String(groupName ?? '').includes(key)),
    };
  });

/** Quantities can be sent without a reason. The user is told which ones before the last question. */
const tellWithoutReason: Check<readonly InstalledPOP[]> = async (entries) => {
  const texts = entries
    .filter((entry) => isCounted(entry) && entry.reasonId === null)
    .map(
      ({ popName }) => phrase`${popName}: Bạn đã nhập số lượng nhưng chưa chọn trạng thái. Vui lòng chọn trạng thái`,
    );
  if (!texts.length) return;
  await new Promise((read) =>
    optionConfirm('Thông tin', texts.join('\n'), [{ text: 'Đóng', action: () => read(undefined), style: 'cancel' }]),
  );
};

export const checks: Checks<readonly InstalledPOP[]> = [
  (entries) => !entries.length && { text: 'Vui lòng làm báo cáo trước khi bấm gửi.' },
  tellWithoutReason,
  asksToSend('Xác nhận', 'Đồng ý'),
];
