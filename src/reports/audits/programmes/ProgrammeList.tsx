import { FlatList, StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { useFocus } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { getAllAuditResult } from '@/storage/audits/programmes/answers';
import { space } from '@/Themes/tokens';
import { type AuditList, audits, programmesIn } from './audits';

/** The display programmes of the store, each with an audit of its own. */
export function ProgrammeList({ navigation, route }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { shopId, workId = null } = useAppState((state) => state.workinfo);
  const { success } = useColors();
  const list = route.name as AuditList;
  const { data, isLoading, reload } = useLoaded(async () => {
    const programmes = await programmesIn(list, shopId ?? 0);
    const sent = await getAllAuditResult(
      workId,
      programmes.map(({ id }) => id),
    );
    return programmes.map((programme) => ({ programme, isSent: sent.some((one) => one.displayId === programme.id) }));
  });
  useFocus(() => void reload());
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={() => navigation.goBack()} />
      <FlatList
        data={data}
        keyExtractor={({ programme }) => String(programme.id)}
        contentContainerStyle={styles.list}
        ListEmptyComponent={isLoading ? undefined : <EmptyState text="Cửa hàng không có chương trình trưng bày" />}
        renderItem={({ item: { programme, isSent } }) => (
          <Card
            onPress={() => navigation.navigate(audits[list].screen, { DisplayItem: programme })}
            style={styles.programme}
          >
            <AppText style={styles.name}>{programme.name}</AppText>
            <View>{isSent && <Badge text="Đã gửi" color={success} />}</View>
          </Card>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: space.l, gap: space.m },
  programme: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontWeight: '600' },
});
