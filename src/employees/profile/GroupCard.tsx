import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { ItemDetails } from './ItemDetails';
import type { FieldGroup } from './rules';

interface Props {
  group: FieldGroup;
  isOpen: boolean;
  isEdited: boolean;
  onPress: () => void;
  /** Starts to edit the group; undefined while that is not possible. */
  onEdit?: () => void;
}

/** A group of fields under its header, which opens and closes it. */
export function GroupCard({ group, isOpen, isEdited, onPress, onEdit }: Props) {
  const { accent } = useColors();
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <Press aria-expanded={isOpen} onPress={onPress} style={styles.name}>
          <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={14} color={accent} />
          <AppText style={styles.title}>{group.name}</AppText>
        </Press>
        {isOpen && onEdit && <Button kind="plain" icon="pen" title="Chỉnh sửa" onPress={onEdit} />}
      </View>
      {isOpen &&
        group.cards.map((fields) => (
          <Card key={fields.map(({ Ref_Code }) => Ref_Code).join()} style={styles.card}>
            {fields.map((field) => (
              <ItemDetails key={field.Ref_Code} field={field} isEdited={isEdited} />
            ))}
          </Card>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: space.s },
  head: { minHeight: touch + space.xs, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: { flex: 1, fontSize: font.title, fontWeight: '700' },
  card: { gap: space.l },
});
