import type { ComponentProps } from 'react';
import { glnApp, ofEdition } from '@/editions/config';
import type { WeekKind } from './kinds';
import { WeekScreen } from './WeekScreen';

type Props = Omit<ComponentProps<typeof WeekScreen>, 'kind'>;

const promoter: WeekKind = { title: 'Lịch làm việc PG', needsReasons: true, notesPhotos: true };

const ofKWB: WeekKind = {
  title: promoter.title,
  bar: ofEdition<WeekKind['bar']>({ [glnApp]: 'yellowdark' }, 'secondary'),
  ignoresLock: true,
  hasOneShiftList: true,
  needsEveryShift: true,
  countsBlanks: true,
  choosesStores: true,
};

const consultant: WeekKind = { title: 'Lịch làm việc PC', isTitledByMenu: true, bar: 'primary', marksNote: true };

const ofZeph: WeekKind = {
  ...consultant,
  hasNotice: true,
  photoQuestion: 'Bạn có chắc chắn muốn gửi hình ảnh?',
};

export const WorkingPlanPG = (props: Props) => <WeekScreen {...props} kind={promoter} />;
export const WorkingPlanKWBPG = (props: Props) => <WeekScreen {...props} kind={ofKWB} />;
export const Zeph_WorkingPlanPC = (props: Props) => <WeekScreen {...props} kind={ofZeph} />;
export const WorkingPlanPG_Permisstion = (props: Props) => (
  <WeekScreen {...props} kind={{ ...consultant, hasConfig: true }} />
);
