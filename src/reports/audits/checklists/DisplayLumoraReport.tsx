import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { NumberField } from '@/components/number/NumberField';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { type AnswerProps, Checklist } from './Checklist';

/** What a store displays, item by item: a quantity or a comment. */
export const DisplayLumoraReport = ({ navigation }: ScreenProps) => (
  <Checklist navigation={navigation} typeReport="DISPLAY" Answer={QuantityOrComment} />
);

function QuantityOrComment({ item, title, isOpen, onAnswer }: AnswerProps) {
  const { ItemCode, ItemName, InputType, Unit, itemValue, remarkValue } = item;
  const isText = InputType === 'T';
  const write = (text: string) => onAnswer({ remarkValue: text || null });
  return (
    <>
      <View style={styles.line}>
        <View style={styles.name}>
          {!!ItemCode && <AppText style={styles.code}>{ItemCode}</AppText>}
          <AppText>{title}</AppText>
        </View>
        {!isText && (
          <NumberField
            value={itemValue}
            label={ItemName ?? undefined}
            placeholder={Unit || 'Số lượng'}
            editable={isOpen}
            onChange={(value) => onAnswer({ itemValue: value })}
            style={styles.number}
          />
        )}
      </View>
      {isText && (
        <FormGroup
          value={remarkValue ?? ''}
          label={ItemName ?? undefined}
          placeholder="Nhập nội dung..."
          iconName="comment"
          multiline
          selectTextOnFocus
          editable={isOpen}
          handleChangeForm={write}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1 },
  code: { fontSize: font.small, fontWeight: '700' },
  number: { width: '36%' },
});
