/*
 * Turns one line of the form into a card whose controls are chosen by the line's own flags. The
 * flags are tested one by one, so a card can hold a number field, a choice and photos together.
 * Nothing is stored here: a control hands the changed fields to onChange, and the line comes back
 * through the props with its new value.
 */
import { StyleSheet } from 'react-native';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { AppText } from '@/core/view/AppText';
import { type ChoiceEntry, entriesOf, type FormLine, type NumberEntry, withEntry } from './form';
import { InputInList, ItemInput } from './inputs';
import { PhotoControlView } from './PhotoControlView';

interface Props {
  line: FormLine;
  isOpen: boolean;
  photoCount: number;
  /**
   * Takes only the fields that changed. MarketVisit spreads them over the line, so a field left
   * out keeps its value.
   */
  onChange: (values: Partial<FormLine>) => void;
  onShoot: () => Promise<unknown>;
  onAlbum: () => void;
}

/** Everything that a line of the form asks for. */
export function Line({ line, isOpen, photoCount, onChange, onShoot, onAlbum }: Props) {
  // NumberValue 2 and 1 exclude each other: 2 writes the answers into the entries of FilterList
  // through withEntry, 1 writes a single text into ItemValue. A choice also goes to ItemValue, as
  // the name of the entry and not its code.
  return (
    <Card>
      <AppText role="heading" style={styles.name}>
        {line.ItemName}
      </AppText>
      {isOn(line.NumberValue, 2) && (
        <InputInList
          entries={entriesOf<NumberEntry>(line)}
          isOpen={isOpen}
          onChange={(place, text) => onChange(withEntry(line, place, text))}
        />
      )}
      {isOn(line.NumberValue) && (
        <ItemInput
          name="ItemValue"
          value={line.ItemValue}
          isOpen={isOpen}
          onChange={(ItemValue) => onChange({ ItemValue })}
        />
      )}
      {isOn(line.SelectValue) && (
        <MutipleItemSelected
          name="ItemValue"
          dataItems={entriesOf<ChoiceEntry>(line)}
          defaultValue={line.ItemValue}
          isUploaded={!isOpen}
          onItemChoose={({ itemName }) => onChange({ ItemValue: itemName })}
        />
      )}
      {isOn(line.ImageItem) && (
        <PhotoControlView count={photoCount} isOpen={isOpen} onShoot={onShoot} onAlbum={onAlbum} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ name: { fontWeight: '700' } });
