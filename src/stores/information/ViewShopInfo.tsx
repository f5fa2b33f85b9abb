import { StyleSheet, useWindowDimensions } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { space } from '@/Themes/tokens';
import type { InformationField, Values } from './fields';
import { RenderItemInput } from './RenderItemInput';

interface Props {
  dataByGroup: readonly InformationField[];
  values: Values;
  isOpen: boolean;
  onChange: (entry: Values) => void;
}

/** The fields of a tab. */
export function ViewShopInfo({ dataByGroup, ...form }: Props) {
  const { height } = useWindowDimensions();
  return (
    <FormScroll contentContainerStyle={[styles.fields, { paddingBottom: height / 2 }]}>
      {dataByGroup.map((field) => (
        <RenderItemInput key={`${field.key} ${field.name}`} field={field} {...form} />
      ))}
    </FormScroll>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.l, padding: space.l } });
