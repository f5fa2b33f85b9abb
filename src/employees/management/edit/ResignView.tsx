import { pickOne } from '@/components/pick/PickSheet';
import { plainFinder } from '@/core/format/text';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { Labelled } from '@/inputs/Labelled';
import { PhotosInput } from '@/inputs/PhotosInput';
import type { WorkingStatusReason } from '@/storage/employee/Employee';
import { GetByListCode, type ListRow } from '@/storage/queries/masterLists';
import { pickDay } from '../../parts/CalendarDay';
import { shownDay } from '../../parts/days';
import { reasonsOf } from './entry';
import { FieldCustom } from './fields';
import type { EmployeeForm } from './useEmployeeForm';

const inGroups = [{ by: 'GroupId', title: ({ GroupName }: WorkingStatusReason) => GroupName ?? '' }] as const;
const inDetailGroups = [{ by: 'groupId', title: ({ groupName }: ListRow) => groupName ?? '' }] as const;

/** Asks when and why an employee leaves, and for the letter of resignation. */
export function ResignView({ form }: { form: EmployeeForm }) {
  const { kind, settings, entry, letters, needsLetters, isOpen, edit } = form;

  const chooseDay = async () => {
    const fromDate = await pickDay({ title: 'Thời gian nghỉ việc', day: entry.fromDate });
    if (fromDate) edit({ fromDate });
  };
  const chooseReason = async () => {
    const reason = await pickOne({
      title: 'Nội dung nghỉ việc',
      searchFor: 'Tìm kiếm lí do',
      find: plainFinder,
      rows: reasonsOf(entry),
      id: 'ReasonId',
      name: 'itemName',
      levels: inGroups,
      chosen: [entry.reasonId],
    });
    if (reason) edit({ reasonId: reason.ReasonId, reasonName: reason.itemName });
  };
  const chooseDetail = async () => {
    const detail = await pickOne({
      title: 'Lí do chi tiết',
      rows: await GetByListCode('DetailReasonResign'),
      id: 'id',
      name: 'name',
      levels: inDetailGroups,
      chosen: [entry.detailReasonId],
    });
    if (detail) edit({ detailReasonId: detail.id, detailReasonName: detail.name });
  };
  return (
    <>
      <ChoiceBox
        name="fromDate"
        label="Ngày nghỉ việc"
        isRequired
        icon="calendar-alt"
        value={shownDay(entry.fromDate)}
        isOpen={isOpen}
        onPress={chooseDay}
      />
      <ChoiceBox
        name="reasonId"
        label="Nội dung nghỉ việc"
        isRequired
        value={entry.reasonName}
        isOpen={isOpen}
        onPress={chooseReason}
      />
      {kind.isFull && settings.isUseDetailReason && (
        <ChoiceBox label="Lí do chi tiết" value={entry.detailReasonName} isOpen={isOpen} onPress={chooseDetail} />
      )}
      <FieldCustom form={form} keyItem={kind.note} title="Lí do (Nếu có)" multiline />
      {needsLetters && (
        <Labelled
          name="letters"
          answer={letters.value.length}
          label="Đơn xin nghỉ việc"
          isRequired={settings.isCheckResignImage}
        >
          <PhotosInput question={letters} isOpen={isOpen} />
        </Labelled>
      )}
    </>
  );
}
