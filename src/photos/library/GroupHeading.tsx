import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';

interface Props {
  title: string;
  count: number;
  /** Whether all photos of the group are picked. Undefined while the user is not picking photos. */
  isAll?: boolean;
  onAll: () => void;
}

export function GroupHeading({ title, count, isAll, onAll }: Props) {
  const { info, white, surface, greylight } = useColors();
  return (
    <View style={styles.heading}>
      <AppText role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      {isAll === undefined ? (
        <AppText style={[styles.small, { color: greylight }]}>{count}</AppText>
      ) : (
        <Press onPress={onAll} style={styles.area}>
          <View style={[styles.pill, { backgroundColor: isAll ? info : surface }]}>
            <AppText style={[styles.small, isAll && { color: white }]}>{isAll ? 'Bỏ chọn' : 'chọn tất cả'}</AppText>
          </View>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: touch, paddingHorizontal: space.xs },
  title: { flex: 1, fontWeight: '700' },
  small: { fontSize: font.small },
  area: { minHeight: touch, justifyContent: 'center' },
  pill: { paddingHorizontal: space.m, paddingVertical: space.xs, borderRadius: radius.round },
});
