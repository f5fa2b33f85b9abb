import type { ScreenProps } from '@/core/navigation/navigation';
import type { MenuItem } from '@/core/state/types';
import { DatePlanScreen } from './DatePlanScreen';
import { kinds } from './kinds';

type Props = ScreenProps<{ titlePage?: string; menuitem?: MenuItem } | undefined>;

/** Some screens get their title from the caller, the others from their menu item. */
const given = ({ route }: Props) => route.params?.titlePage;
const ofMenu = ({ route }: Props) => route.params?.menuitem?.menuNameVN;

export const PlanSR = (props: Props) => (
  <DatePlanScreen {...props} kind={kinds.salesStaff} title={given(props) || 'Lịch làm việc SR'} />
);

export const WorkingPlanKWBSR = (props: Props) => (
  <DatePlanScreen {...props} kind={kinds.calendar} title={given(props) || 'Lịch làm việc SR'} />
);

export const WorkingPlanSR_V2 = (props: Props) => (
  <DatePlanScreen {...props} kind={kinds.secondCalendar} title={ofMenu(props) || 'Lịch làm việc'} />
);

export const Zeph_WorkingPlanASM = (props: Props) => (
  <DatePlanScreen {...props} kind={kinds.areaManager} title={ofMenu(props) || 'Lịch làm việc ASM'} />
);

export const Zeph_ConfirmPlanMD = (props: Props) => (
  <DatePlanScreen {...props} kind={kinds.displayStaff} title={ofMenu(props) || 'Lịch làm việc MD'} />
);

export const Zeph_ConfirmPlanLeader = (props: Props) => (
  <DatePlanScreen {...props} kind={kinds.leader} title={ofMenu(props) || 'Lịch làm việc MD'} />
);
