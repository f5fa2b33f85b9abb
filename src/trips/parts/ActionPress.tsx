import { Button } from '@/components/view/Button';

interface Props {
  title: string;
  colorAction: string;
  /** While its promise is pending, the button is busy and ignores presses. */
  onPress: () => unknown;
}

/** A button for an action on a trip. */
export const ActionPress = ({ colorAction, ...props }: Props) => <Button isSmall color={colorAction} {...props} />;
