import type { ViewStyle } from 'react-native';
import type { Navigation } from '@/core/navigation/navigation';

/** A card that loads its own figures. */
export interface CardProps {
  navigation: Navigation;
  /** The code of the figures that the card loads. */
  typeDashboard: string;
  /** The height that is available for the card. */
  viewHeight?: number;
}

/** A card whose figures the caller has loaded. */
export interface RowsProps<Row> {
  navigation: Navigation;
  rows: readonly Row[];
}

/** The screen that a card opens if the server names none. */
export const details = 'dashboardDetail';

/** Limits the height of a card, which otherwise follows its content, and leaves some room for what is around it. */
export const within = (viewHeight: number | undefined): ViewStyle => ({
  maxHeight: viewHeight ? viewHeight - 40 : '100%',
});
