import type { ComponentType } from 'react';
import { ChangePass } from '../password/ChangePass';
import { SupportContacts } from '../support/SupportContacts';
import { ContactInfo } from './ContactInfo';
import { ItemChoose, SelectItem } from './choices';
import { DateInput } from './DateInput';
import type { FieldProps } from './field';
import { PhoneNumber, PhoneText } from './PhoneNumber';
import { PictureChoose, Pictures } from './pictures';
import { RegionChoose, RegionText } from './region';
import { FieldText } from './ShownText';
import { NumberInput, TextInput } from './TextInput';

/** How a kind of field is changed, and how it is shown. */
interface Kind {
  Editor: ComponentType<FieldProps>;
  Viewer: ComponentType<FieldProps>;
}

const text: Kind = { Editor: TextInput, Viewer: FieldText };

/** The kinds of fields, by their `Ref_Name`. */
const kinds: Record<string, Partial<Kind>> = {
  picture: { Editor: PictureChoose, Viewer: Pictures },
  phonenumber: { Editor: PhoneNumber, Viewer: PhoneText },
  date: { Editor: DateInput },
  select: { Editor: SelectItem },
  multipleselect: { Editor: () => null },
  region: { Editor: RegionChoose, Viewer: RegionText },
  checkbox: { Editor: ItemChoose },
  number: { Editor: NumberInput },
  contactinfo: { Editor: ContactInfo },
  supportinfo: { Viewer: SupportContacts },
  changepass: { Viewer: ChangePass },
};

export const kindOf = (name: string | null | undefined): Kind => ({ ...text, ...kinds[name ?? ''] });
