import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';

/** Something that has happened to an order. */
export interface Stage {
  icon: string;
  color: string;
  title: string;
  /** Empty texts take no line. */
  lines: readonly (string | null | undefined)[];
}

export function Timeline({ stages }: { stages: readonly Stage[] }) {
  const { height } = useWindowDimensions();
  return (
    <GroupedList
      rows={stages}
      empty="Chưa có trạng thái"
      header={<View style={{ height: space.l }} />}
      footer={<View style={{ height: height * 0.4 }} />}
      renderRow={(stage, index) => <StageRow stage={stage} isLast={index === stages.length - 1} />}
    />
  );
}

function StageRow({ stage: { icon, color, title, lines }, isLast }: { stage: Stage; isLast: boolean }) {
  const { greylight, grayLight } = useColors();
  const { fill, ink } = filled(color);
  return (
    <View style={styles.stage}>
      <View style={styles.marks}>
        <View style={[styles.disc, { backgroundColor: fill }]}>
          <Icon name={icon} size={18} color={ink} />
        </View>
        {!isLast && <View style={[styles.line, { backgroundColor: grayLight }]} />}
      </View>
      <View style={styles.texts}>
        <AppText style={styles.title}>{title}</AppText>
        <AppText style={{ color: greylight, fontSize: font.small }}>{lines.filter(Boolean).join('\n')}</AppText>
      </View>
    </View>
  );
}

const disc = 44;
const styles = StyleSheet.create({
  stage: { flexDirection: 'row', gap: space.l, paddingHorizontal: space.l },
  marks: { width: disc, alignItems: 'center' },
  disc: { width: disc, height: disc, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, width: 2, minHeight: space.l },
  texts: { flex: 1, gap: 2, paddingBottom: space.xl },
  title: { fontWeight: '700' },
});
