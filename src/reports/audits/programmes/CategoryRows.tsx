import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { ListRow } from '@/components/view/ListRow';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { type RadioAnswer, RadioAnswers } from '@/inputs/RadioAnswers';
import { PhotoButtons } from '@/photos/buttons/PhotoButtons';
import type { Programme } from '@/storage/audits/programmes/programmes';
import { font, space } from '@/Themes/tokens';
import type { EntryKind } from './categories';
import { NumberEntry } from './NumberEntry';
import type { AuditRow } from './rows';

interface SubCategoryProps {
  /** The first item of the sub-category. */
  row: AuditRow;
  programme: Programme;
  isOpen: boolean;
  onNote: () => void;
}

export function SubCategory({ row, programme, isOpen, onNote }: SubCategoryProps) {
  const { surface, accent, greylight } = useColors();
  const { displayRef, displaySubCat, displayComment } = row;
  return (
    <View style={[styles.head, { backgroundColor: surface }]}>
      <View style={styles.name}>
        <AppText role="heading" style={styles.code}>
          {displaySubCat}
        </AppText>
        {!!displayComment && <AppText style={[styles.note, { color: greylight }]}>{displayComment}</AppText>}
      </View>
      <PhotoButtons
        keyGroup={`${programme.name}_${displayRef}`}
        keyValue={displaySubCat}
        keyName={phrase`${displayRef} ${displaySubCat}`}
        isOpen={isOpen}
      >
        {isOpen && <ButtonAction iconName="chatbubble-ellipses" iconSize={20} iconColor={accent} onPress={onNote} />}
      </PhotoButtons>
    </View>
  );
}

const answers: RadioAnswer<number>[] = [
  { answer: 1, name: 'YES', color: 'success' },
  { answer: 0, name: 'NO', color: 'danger' },
];

interface ItemProps {
  row: AuditRow;
  kind: EntryKind;
  isOpen: boolean;
  onChange: (quantity: number | string) => void;
}

export function CategoryItem({ row, kind, isOpen, onChange }: ItemProps) {
  const { name, quanity } = row;
  return (
    <ListRow role="group" aria-label={name ?? ''}>
      <AppText style={styles.name}>{name}</AppText>
      {kind === 'yesNo' && (
        <RadioAnswers
          answers={answers}
          value={quanity}
          isOpen={isOpen}
          // Pressing the same answer again takes it back.
          onAnswer={(answer) => onChange(answer === quanity ? -1 : answer)}
        />
      )}
      {kind === 'quantity' && (
        <NumberEntry
          isWhole
          label={phrase`${name}: số lượng`}
          placeholder="số lượng"
          value={quanity}
          editable={isOpen}
          onChange={onChange}
          containerStyle={styles.number}
        />
      )}
    </ListRow>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  code: { fontWeight: '700' },
  note: { fontSize: font.small, fontStyle: 'italic' },
  name: { flex: 1 },
  number: { width: '42%' },
});
