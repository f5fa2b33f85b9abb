/*
 * Draws the head of a category: the children first, then the category's note or its number of
 * shelves, one at a time. Both values come from a single row and go back through the two
 * callbacks, so the only state kept here is which field is open. When a check points at the number
 * of shelves, that field opens by itself.
 */
import { type ReactNode, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { FaultPlace, FaultRow } from '@/components/form/fault';
import { NumberField } from '@/components/number/NumberField';
import type { DisplayedProduct } from '@/storage/display/products';
import { space } from '@/Themes/tokens';
import { CategoryNote } from '../../kit/productForm/CategoryNote';
import { has } from '../../kit/rules/rows';
import type { RuleSettings } from './settings';

interface Props {
  /** Any row of the category: all of them hold its note and its number of shelves. */
  row: DisplayedProduct | undefined;
  lstReport: RuleSettings;
  isOpen: boolean;
  onUpdateNote: (text: string) => void;
  onUpdateShelves: (count: number | null) => void;
  /** Above the fields. */
  children: ReactNode;
}

/** The note and the number of shelves of a category. */
export const HeaderTab = ({ children, ...props }: Props) => (
  <>
    {children}
    {props.row && (
      <FaultRow row={props.row} id="productId">
        <Fields {...props} row={props.row} />
      </FaultRow>
    )}
  </>
);

/**
 * A component of its own, so that its state and effect exist only while there is a row, and so
 * that `FaultPlace` is read from inside `FaultRow`.
 */
function Fields({
  row,
  lstReport,
  isOpen,
  onUpdateNote,
  onUpdateShelves,
}: Omit<Props, 'children'> & { row: DisplayedProduct }) {
  const [chosen, choose] = useState('note');
  const isAsked = use(FaultPlace)?.at.field === 'quantityShelves';
  // Runs when the fault reaches or leaves the shelves. It never switches back, so the user can
  // return to the note while the same fault stands.
  useEffect(() => {
    if (isAsked) choose('shelves');
  }, [isAsked]);

  const { isNeedShelve, placeholderNote } = lstReport;
  const count = row.quantityShelves;
  // A count of 2 gives the chip the text "Quầy kệ : 2", so the number can be seen while the note
  // is open.
  const fields = [
    { id: 'note', name: 'Ghi chú' },
    { id: 'shelves', name: `Quầy kệ ${has(count) ? `: ${count}` : ''}` },
  ];
  // The values 1 and 2 both show the chips. A missing setting becomes NaN, which is not above 0,
  // so the note stays without a choice.
  return (
    <>
      {Number(isNeedShelve) > 0 && <ChipBar chips={fields} chosen={[chosen]} onPress={({ id }) => choose(id)} />}
      {chosen === 'note' ? (
        <CategoryNote
          text={row.displayComment}
          placeholder={placeholderNote || 'Nhập ghi chú...'}
          isOpen={isOpen}
          onChange={onUpdateNote}
        />
      ) : (
        <View style={styles.shelves}>
          <NumberField
            name="quantityShelves"
            value={count}
            onChange={onUpdateShelves}
            placeholder="Nhập số lượng quầy kệ"
            editable={isOpen}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ shelves: { padding: space.l } });
