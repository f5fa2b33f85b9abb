import { HeaderCustom } from '@/components/header/HeaderCustom';
import type { Navigation } from '@/core/navigation/navigation';
import type { useWeek } from './useWeek';

interface Props {
  navigation: Navigation;
  title: string;
  of: ReturnType<typeof useWeek>;
}

/** A header with a button that saves the week, or copies the last one into it. */
export const HeaderPlan = ({ navigation, title, of: { action, isBusy, onCopySavePlan } }: Props) => (
  <HeaderCustom
    title={title}
    leftFunc={navigation.goBack}
    iconRight={action}
    rightFunc={!!action && onCopySavePlan}
    busy={isBusy}
  />
);
