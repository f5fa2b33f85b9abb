import { Button } from '@/components/view/Button';

interface Props {
  title?: string;
  iconName?: string;
  /** Passed to `handlerPress`. "REMOVE_IMAGE" makes the button more prominent. */
  type?: string;
  handlerPress?: (type?: string) => unknown;
}

/** A button above the photos of a sheet. */
export const ButtonAction = ({ title = '', iconName, type, handlerPress }: Props) => (
  <Button
    kind={type === 'REMOVE_IMAGE' ? 'primary' : 'quiet'}
    icon={iconName}
    title={title}
    onPress={() => handlerPress?.(type)}
    style={{ flex: 1 }}
  />
);
