import type { ScreenProps } from '@/core/navigation/navigation';
import { DisplayDetails } from './DisplayDetails';
import { DisplayShareDetails } from './DisplayShareDetails';

/** The details behind the display figures of the current store. */
export function DashboardDisplayDetails({ navigation, route }: ScreenProps<{ typeDisplay?: string } | undefined>) {
  const Details = route.params?.typeDisplay === 'DISPLAYSHARE' ? DisplayShareDetails : DisplayDetails;
  return <Details navigation={navigation} />;
}
