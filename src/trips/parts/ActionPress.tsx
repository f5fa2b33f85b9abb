import { Button } from '@/components/view/Button';

interface Props {
  title: string;
  colorAction: string;
  /** While the promise of a press is pending the button is busy and takes no other. */
  onPress: () => unknown;
}

/** What can be done with a trip. */
export const ActionPress = ({ colorAction, ...props }: Props) => <Button isSmall color={colorAction} {...props} />;
