import type { ScreenProps } from '@/core/navigation/navigation';
import { DisplayShareDetails } from './DisplayShareDetails';

/** What is behind the display figures of the current store. */
export function DashboardDisplayDetails({ navigation, route }: ScreenProps<{ typeDisplay?: string } | undefined>) {
  const Details = DisplayShareDetails;
  return <Details navigation={navigation} />;
}
