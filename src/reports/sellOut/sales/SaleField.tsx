import { type ComponentType, type ReactNode, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { pickOne } from '@/components/pick/PickSheet';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { QuestionInput } from '@/inputs/QuestionInput';
import { space, touch } from '@/Themes/tokens';
import { ItemInput } from '../../kit/scan/ItemInput';
import { isLevel } from './catalogue';
import { dayText } from './entry';
import { type Field, storeOf, typed, valueIn } from './fields';
import { InvoiceActions, InvoicePhotos } from './InvoicePhotos';
import { mayAnswer, questionOf } from './questions';
import type { SaleFormState } from './useSaleForm';

export interface FieldProps {
  field: Field;
  form: SaleFormState;
}

/** A field of the form. The server decides of which kind it is. */
export function SaleField(props: FieldProps) {
  const { field, form } = props;
  const { entry, catalogue, settings, isOpen, edit } = form;
  const Special = kinds[field.kind];
  if (Special) {
    return (
      <Marked name={field.key}>
        <Special {...props} />
      </Marked>
    );
  }
  return (
    <QuestionInput
      question={questionOf(field, entry, settings)}
      isOpen={isOpen && mayAnswer(field, entry, catalogue)}
      onChange={edit}
    />
  );
}

/** Marks a field to which a refusal leads. */
function Marked({ name, children }: { name: string; children: ReactNode }) {
  const view = useRef<ViewInstance>(null);
  const { edge } = useFaultMark(name, view);
  return (
    <View ref={view} style={edge}>
      {children}
    </View>
  );
}

function PickField(props: FieldProps) {
  const { field, form } = props;
  const { key, name, choices } = field;
  const { entry, catalogue, edit, isOpen } = form;
  if (key === 'bill' || key === 'other') return <InvoiceActions {...props} />;
  const isStore = key === 'shop';
  const pick = async () => {
    if (isLevel(key) && !choices) return form.chooseFrom(field);
    const rows = (isStore ? catalogue.shop : choices) as { id: number; name: string }[] | undefined;
    const item = rows && (await pickOne({ title: name, rows, id: 'id', name: 'name', numbering: '. ' }));
    if (item) edit({ [key]: isStore ? item.id : item.name });
  };
  const value = isStore
    ? catalogue.shop.find(({ id }) => id === storeOf(entry))?.name
    : String(valueIn(entry, field) ?? '');
  // The choices of a saved sale can't be changed.
  return (
    <ChoiceBox
      label={field.name}
      isRequired={field.required === 1}
      value={value}
      isOpen={isOpen && !entry.sellId}
      onPress={pick}
    />
  );
}

const DayField = ({ field, form: { entry, isOpen, chooseDay } }: FieldProps) => (
  <ChoiceBox
    label={field.name}
    isRequired={field.required === 1}
    icon="calendar-alt"
    value={dayText(entry.reportDate)}
    isOpen={isOpen}
    onPress={() => chooseDay(field)}
  />
);

function ScanField({ field, form: { entry, settings, isOpen, edit } }: FieldProps) {
  const take = (text: string) => edit({ [field.key]: typed(text, field, entry, settings) });
  return (
    <ItemInput
      titleName={field.name}
      isRequire={[1, 3].includes(field.required)}
      placeholder={field.placeholder}
      itemValue={valueIn(entry, field)}
      keyboardType={field.isNumeric ? 'numeric' : 'default'}
      editable={isOpen && !field.isLocked}
      isScanIMEI
      onChangeText={take}
      onReadScanCode={take}
    />
  );
}

const KeepTick = ({ form: { kept, onKeep } }: FieldProps) => (
  <Tick name="Giữ thông tin khách hàng" isOn={kept.isOn} onTurn={(isOn) => onKeep({ ...kept, isOn })} />
);

const FlagTick = ({ field, form: { entry, edit } }: FieldProps) => (
  <Tick name={field.name} isOn={!!entry.flag} onTurn={(isOn) => edit({ flag: isOn ? 1 : 0 })} />
);

function Tick({ name, isOn, onTurn }: { name: string; isOn: boolean; onTurn: (isOn: boolean) => void }) {
  const { accent } = useColors();
  return (
    <Press role="checkbox" aria-checked={isOn} onPress={() => onTurn(!isOn)} style={styles.tick}>
      {/* A phone only makes a text narrower if it may shrink. Otherwise the tick box would leave the screen. */}
      <AppText style={{ flexShrink: 1 }}>{name}</AppText>
      <Icon type="ionicon" name={isOn ? 'checkbox' : 'square-outline'} size={22} color={accent} />
    </Press>
  );
}

const kinds: Record<string, ComponentType<FieldProps>> = {
  selected: PickField,
  date: DayField,
  scan: ScanField,
  tick: KeepTick,
  flag: FlagTick,
  takePhoto: InvoicePhotos,
};

const styles = StyleSheet.create({
  tick: {
    minHeight: touch,
    maxWidth: '62.5%',
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
});
