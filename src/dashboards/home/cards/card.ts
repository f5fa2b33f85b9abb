import type { ViewStyle } from 'react-native';
import type { Navigation } from '@/core/navigation/navigation';

/** A card that loads its own figures. */
export interface CardProps {
  navigation: Navigation;
  /** What it asks for. */
  typeDashboard: string;
  /** Height of the room for it. */
  viewHeight?: number;
}

/** A card of figures that others have loaded. */
export interface RowsProps<Row> {
  navigation: Navigation;
  rows: readonly Row[];
}

/** The screen behind a card that names none. */
export const details = 'dashboardDetail';

/** A card is as high as its content, within its room; of that it leaves some to what stands around it. */
export const within = (viewHeight: number | undefined): ViewStyle => ({
  maxHeight: viewHeight ? viewHeight - 40 : '100%',
});
