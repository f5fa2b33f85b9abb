import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { choosePeriod } from '@/components/period/PeriodSheet';
import { isValid } from '@/core/format/numbers';
import { typedPhone } from '@/core/format/validation';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { Labelled } from '@/inputs/Labelled';
import { RadioAnswers } from '@/inputs/RadioAnswers';
import { shownDay } from '../../parts/days';
import { statusesOf } from './entry';
import type { EmployeeForm } from './useEmployeeForm';

interface Props {
  form: EmployeeForm;
}

interface TextProps extends Props, Pick<FormGroupProps, 'placeholder' | 'keyboardType' | 'multiline'> {
  keyItem: 'lastName' | 'fisrtName' | 'email' | 'city' | 'address' | 'notes' | 'noteResign';
  title: string;
}

export const FieldCustom = ({ form, keyItem, title, ...field }: TextProps) => (
  <FormGroup
    name={keyItem}
    title={title}
    value={form.entry[keyItem] ?? ''}
    editable={form.isOpen}
    maxLength={1000}
    useClearAndroid={false}
    handleChangeForm={(text) => form.edit({ [keyItem]: text })}
    {...field}
  />
);

/** Also takes a number with spaces and other signs, as in address books, and keeps its digits. */
export const PhoneField = ({ form: { kind, entry, isOpen, edit } }: Props) => (
  <FormGroup
    name="mobile"
    title="Số điện thoại"
    placeholder="###-###-####"
    keyboardType="phone-pad"
    value={entry.mobile ?? ''}
    editable={isOpen}
    useClearAndroid={false}
    handleChangeForm={(text) => edit({ mobile: typedPhone(text, entry.mobile, kind.longestPhone) })}
  />
);

const genders = [
  { answer: 2, name: 'Nam', color: 'success' },
  { answer: 1, name: 'Nữ', color: 'success' },
] as const;

export const GenderChoose = ({ form: { entry, isOpen, edit } }: Props) => (
  <Labelled label="Giới tính">
    <RadioAnswers
      answers={genders}
      value={genders.find(({ name }) => name === entry.gender)?.answer ?? Number(entry.genderId)}
      isOpen={isOpen}
      onAnswer={(genderId) => edit({ genderId, gender: genders.find(({ answer }) => answer === genderId)?.name })}
    />
  </Labelled>
);

const accounts = [
  { answer: 1, name: 'Mở', color: 'success' },
  { answer: 0, name: 'Khoá', color: 'danger' },
] as const;

/** Whether the employee can sign in. */
export const AccountChoose = ({ form: { entry, isOpen, edit } }: Props) => (
  <Labelled name="status" answer={entry.status} label="Tài khoản">
    <RadioAnswers
      answers={accounts}
      value={isValid(entry.status) ? Number(entry.status) : undefined}
      isOpen={isOpen}
      onAnswer={(status) => edit({ status })}
    />
  </Labelled>
);

export const WorkingStatusChange = ({ form: { entry, isOpen, choose } }: Props) => (
  <MutipleItemSelected
    name="workingStatusId"
    titleName="Trạng thái làm việc"
    dataItems={statusesOf(entry)}
    defaultValue={entry.workingStatusName}
    isHorizontal={false}
    isUploaded={!isOpen}
    onItemChoose={(status) => status.itemName !== entry.workingStatusName && choose(status)}
  />
);

const shown = (day: string) => shownDay(day) || 'ngày';

/** How long the status lasts. */
export function FromDateToDate({ form: { entry, kind, isOpen, edit } }: Props) {
  const { fromDate, toDate } = entry;
  const choosePeriodOf = async () => {
    const period = await choosePeriod({ fromDate, toDate }, { mayBeDay: kind.beginsToday });
    if (period) edit(period);
  };
  return (
    <ChoiceBox
      name="fromDate"
      label={entry.workingStatusName ?? ''}
      isRequired
      icon="calendar-alt"
      value={`Từ ${shown(fromDate)} - Đến ${shown(toDate)}`}
      isOpen={isOpen}
      onPress={choosePeriodOf}
    />
  );
}
