import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useProfileField } from '../useGroupForm';
import type { FieldProps } from './field';

export function ShownText({ text }: { text: string }) {
  const { hint } = useColors();
  return text ? <AppText selectable>{text}</AppText> : <AppText style={{ color: hint }}>Chưa có</AppText>;
}

export const FieldText = ({ field }: FieldProps) => <ShownText text={useProfileField(field.Ref_Code).text} />;
