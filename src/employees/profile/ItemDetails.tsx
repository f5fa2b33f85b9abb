import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Labelled } from '@/inputs/Labelled';
import { font } from '@/Themes/tokens';
import type { FieldProps } from './fields/field';
import { kindOf } from './fields/kinds';
import { useProfileField } from './useGroupForm';

/** A field of the profile; `isEdited` while its group is open for changes. */
export function ItemDetails({ field, isEdited }: FieldProps & { isEdited: boolean }) {
  const { hint } = useColors();
  const { text } = useProfileField(field.Ref_Code);
  const { Editor, Viewer } = kindOf(field.Ref_Name);
  return (
    <Labelled name={field.Ref_Code} answer={text} label={field.ItemName} isRequired={isOn(field.IsRequired)}>
      {isEdited && !!field.DescriptionName && (
        <AppText style={{ fontSize: font.small, fontStyle: 'italic', color: hint }}>{field.DescriptionName}</AppText>
      )}
      {isEdited && !isOn(field.IsLock) ? <Editor field={field} /> : <Viewer field={field} />}
    </Labelled>
  );
}
