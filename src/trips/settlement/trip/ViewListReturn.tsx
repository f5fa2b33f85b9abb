import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';

/** The kinds of costs that an administrator has returned for correction. A press shows them. */
export function ViewListReturn({ names }: { names: readonly (string | null)[] }) {
  const { red, primary, grayLight, light } = useColors();
  const [isOpen, setOpen] = useState(false);
  return (
    <Press
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={[styles.box, { backgroundColor: light, borderColor: isOpen ? primary : grayLight }]}
    >
      <View style={styles.head}>
        <AppText style={styles.title}>Danh sách Admin trả</AppText>
        <Icon name="exclamation-circle" color={red} />
      </View>
      {isOpen && names.map((name) => <AppText key={name}>{`• ${name ?? ''}`}</AppText>)}
    </Press>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: touch,
    justifyContent: 'center',
    gap: space.xs,
    marginHorizontal: space.l,
    marginBottom: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontWeight: '700' },
});
