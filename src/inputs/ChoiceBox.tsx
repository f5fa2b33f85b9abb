import { ChosenField } from './ChosenField';
import { Labelled } from './Labelled';

interface Props {
  /** A refusal finds it by this. */
  name?: string;
  label?: string;
  isRequired?: boolean;
  icon?: string;
  value: string | null | undefined;
  /** Stands there while nothing is chosen. */
  hint?: string;
  isOpen: boolean;
  onPress: () => unknown;
}

/** A field, mostly under its name, whose value the form lets the user choose in a way of its own. */
export const ChoiceBox = ({ name, label, isRequired, icon = 'list', value, hint = '--Chọn--', ...press }: Props) => (
  <Labelled name={name} answer={value} label={label} isRequired={isRequired}>
    <ChosenField label={label} icon={icon} text={value} hint={hint} {...press} />
  </Labelled>
);
