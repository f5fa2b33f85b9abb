import { FlatList, StyleSheet, View } from 'react-native';
import { useBrowser } from '@/components/browser/useBrowser';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { useFocus } from '@/core/events/hooks';
import { calendarTime } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { removeVietnameseTones } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { type AdhocForm, GetCorvaneForm } from '@/core/request/forms';
import { addressWithIdentity, type Payload } from '@/core/request/identity';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { ColorRand } from '@/Themes/colors';
import { font, space } from '@/Themes/tokens';

/** The data about the user that a web form gets. */
const identityAt = (shopId: number): Payload => ({
  joiner: '&appShare=',
  record: ({ employee: { accountId, employeeId, employeeName } }) => ({
    accountId,
    employeeId,
    employeeName: removeVietnameseTones(employeeName),
    shopId,
  }),
});

/**
 * The forms of a store. If they can't be loaded, these are the ones that were loaded last, so that the user can finish
 * one.
 */
async function formsOf(shopId: number): Promise<AdhocForm[] | undefined> {
  const name = `${shopId}ADHOC`;
  const forms = await GetCorvaneForm(shopId);
  if (forms) await writeDraft(name, forms);
  return forms ?? listIn<AdhocForm>(await readDraft(name));
}

/** The forms that the server has for a store: web pages and forms of the application. */
export function AdhocList({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const visit = useAppState((state) => state.workinfo);
  const shopId = visit.shopId ?? 0;
  const { data: forms, isLoading, hasFailed, reload } = useLoaded(() => formsOf(shopId));
  // Updates the list, because a form that was just answered must not open for new answers.
  useFocus(() => void (forms && reload()));
  const { show, browser } = useBrowser();

  const open = async ({ title, inApp, publicUrl, formData, accessKey, webUrl }: AdhocForm) => {
    if (inApp === 0) {
      const urlPage = await addressWithIdentity(publicUrl, identityAt(shopId));
      return show({ urlPage, pageName: title });
    }
    const form = { formData: formData ?? [], title, publicKey: accessKey ?? '', webUrl: webUrl ?? '' };
    navigation.navigate('adhocDetail', { ...form, shopinfo: visit, isSubmitted: inApp === 2 });
  };
  return (
    <Page>
      <HeaderCustom title={title || 'Adhoc'} leftFunc={() => navigation.goBack()} />
      <FlatList
        data={forms}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.list}
        refreshControl={<PullDown refreshing={isLoading} title="Đang tải dữ liệu..." onRefresh={() => void reload()} />}
        ListEmptyComponent={
          isLoading ? undefined : <NoRows text="Không Có Dữ Liệu" isKnown={!hasFailed} onRetry={reload} />
        }
        renderItem={({ item, index }) => <FormCard form={item} index={index} onPress={() => void open(item)} />}
      />
      {browser}
    </Page>
  );
}

function FormCard({ form, index, onPress }: { form: AdhocForm; index: number; onPress: () => void }) {
  const { greylight } = useColors();
  const { fill, ink } = filled(ColorRand(index) ?? greylight);
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={[styles.badge, { backgroundColor: fill }]}>
        <AppText style={{ color: ink, fontWeight: '700' }}>{index + 1}</AppText>
      </View>
      <View style={styles.texts}>
        <AppText style={styles.title}>{form.title}</AppText>
        <AppText style={{ color: greylight }}>{form.subTitle}</AppText>
        <AppText style={[styles.date, { color: greylight }]}>{calendarTime(form.createDate)}</AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: space.m, padding: space.l },
  card: { flexDirection: 'row', gap: space.m },
  badge: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: space.xs },
  title: { fontWeight: '700' },
  date: { fontSize: font.tiny, fontStyle: 'italic', textAlign: 'right' },
});
