import { HeaderCustom } from '@/components/header/HeaderCustom';
import type { Navigation } from '@/core/navigation/navigation';
import type { WeekKind } from './kinds';
import type { useWeek } from './useWeek';
import { weekAction } from './weekAction';

interface Props {
  navigation: Navigation;
  title: string;
  kind: WeekKind;
  of: ReturnType<typeof useWeek>;
}

/** Saves the week, or copies the last one into it. */
export function HeaderPlan({ navigation, title, kind, of: { data, isLoading, isBusy, onCopySavePlan } }: Props) {
  const action = data && (!isLoading || isBusy) && weekAction(data, kind);
  return (
    <HeaderCustom
      title={title}
      leftFunc={navigation.goBack}
      iconRight={action || undefined}
      rightFunc={!!action && onCopySavePlan}
      busy={isBusy}
    />
  );
}
