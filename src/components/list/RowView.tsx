import { View, type ViewProps } from 'react-native';

/**
 * The view around each row of a FlashList (`CellRendererComponent`). Right after a list gets shorter, FlashList may be
 * told the size of a row that is gone, and throws. React Native then drops all waiting events, after which the screen
 * may ignore every touch.
 */
export const RowView = ({ onLayout, ...rest }: ViewProps) => (
  <View
    {...rest}
    onLayout={(event) => {
      try {
        onLayout?.(event);
      } catch {
        // The list no longer needs this size.
      }
    }}
  />
);
