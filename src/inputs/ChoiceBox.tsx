import { ChosenField } from './ChosenField';
import { Labelled } from './Labelled';

interface Props {
  /** A failed check leads the user to the field with this name. */
  name?: string;
  label?: string;
  isRequired?: boolean;
  icon?: string;
  value: string | null | undefined;
  /** Shown while nothing is chosen. */
  hint?: string;
  isOpen: boolean;
  onPress: () => unknown;
}

/** A field, mostly with a label, whose value the user chooses. `onPress` opens the choice. */
export const ChoiceBox = ({ name, label, isRequired, icon = 'list', value, hint = '--Chọn--', ...press }: Props) => (
  <Labelled name={name} answer={value} label={label} isRequired={isRequired}>
    <ChosenField label={label} icon={icon} text={value} hint={hint} {...press} />
  </Labelled>
);
