import { FieldHead } from '@/components/form/FieldHead';
import { Slider } from '@/components/form/Slider';
import { Labelled } from '@/inputs/Labelled';
import type { Handlers } from './fields';

interface Props extends Pick<Handlers, 'handlerItemChangeText'> {
  typeItem: string;
  titleName: string;
  iconName?: string;
  isRequire: boolean;
  placeholder?: string | null;
  value: number;
  maximum: number;
}

/** The number of visits a month, as a slider. */
export const SliderView = ({ typeItem, titleName, placeholder, value, maximum, ...props }: Props) => (
  <Labelled name={typeItem} answer={value}>
    <FieldHead
      title={titleName}
      icon={props.iconName}
      isRequire={props.isRequire}
      hint={`${placeholder ?? ''} ${value} Lần/Tháng`}
    />
    <Slider
      label={titleName}
      value={value}
      maximum={maximum}
      onChange={(chosen) => props.handlerItemChangeText(chosen, typeItem)}
    />
  </Labelled>
);
