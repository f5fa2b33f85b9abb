import { StyleSheet } from 'react-native';
import { Button } from '@/components/view/Button';
import { space, touch } from '@/Themes/tokens';

interface Props {
  title: string;
  colorAction: string;
  /** While the promise of a press is pending the button is busy and takes no other. */
  onPress: () => unknown;
}

/** What can be done with a trip: one of several small buttons in a line. */
export const ActionPress = ({ title, colorAction, onPress }: Props) => (
  <Button title={title} color={colorAction} onPress={onPress} style={styles.button} />
);

const styles = StyleSheet.create({
  button: { minHeight: touch, paddingHorizontal: space.m, paddingVertical: space.xs },
});
