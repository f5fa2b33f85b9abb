import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import type { Cell } from './FigureTable';

interface Props {
  icon?: string | null;
  name: string | null | undefined;
  /** Under the name; an empty one and 0 are left out. */
  texts?: readonly Cell[];
  isOpen: boolean;
  /** For a row inside an open group: smaller and indented. */
  isInside?: boolean;
  onPress: () => void;
}

/** The heading of a group that opens and closes when it is pressed. */
export function FoldedRow({ icon, name, texts = [], isOpen, isInside, onPress }: Props) {
  const { accent, greylight, light, surface } = useColors();
  return (
    <Press
      aria-expanded={isOpen}
      onPress={onPress}
      style={[
        styles.row,
        { backgroundColor: isOpen ? surface : light, borderColor: surface },
        isInside && styles.inside,
      ]}
    >
      {!!icon && <Icon type="ionicon" name={icon} size={isInside ? 18 : 22} color={accent} />}
      <View style={styles.texts}>
        <AppText style={[styles.name, isInside && { fontSize: font.small }]}>{name}</AppText>
        {texts.map(
          (text, index) =>
            !!text && (
              // biome-ignore lint/suspicious/noArrayIndexKey: texts are identified by their index
              <AppText key={index} style={{ color: greylight, fontSize: font.small }}>
                {text}
              </AppText>
            ),
        )}
      </View>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={greylight} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  inside: { paddingLeft: space.xl },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '700' },
});
