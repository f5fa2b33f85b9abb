import { View } from 'react-native';
import { Card } from '@/components/view/Card';
import { Labelled } from '@/inputs/Labelled';
import { QuestionInput } from '@/inputs/QuestionInput';
import { RegionMain } from '../regions/RegionMain';
import type { InformationField, Values } from './fields';
import { questionOf } from './questions';

interface Props {
  field: InformationField;
  values: Values;
  isOpen: boolean;
  onChange: (entry: Values) => void;
}

/** A field, drawn by its kind. Of a field of an unknown kind, only the name is shown. */
export function RenderItemInput({ field, values, isOpen, onChange }: Props) {
  const question = questionOf(field, values);
  if (question) return <QuestionInput question={question} isOpen={isOpen && !field.isLocked} onChange={onChange} />;
  return (
    <Labelled name={field.key} label={field.name}>
      {field.kind === 'address' && (
        <Card>
          <View pointerEvents={isOpen ? 'auto' : 'none'}>
            <RegionMain
              titleName="Lựa chọn địa chỉ"
              isRequire
              typeFilter="ADDRESS_FILTER"
              regionId={Number(values.regionID)}
              // A place is complete only with its ward.
              actionResult={({ townCode, regionId }) => townCode !== null && onChange({ [field.key]: regionId })}
            />
          </View>
        </Card>
      )}
    </Labelled>
  );
}
