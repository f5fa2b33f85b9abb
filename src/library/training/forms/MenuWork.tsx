import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { addressWithIdentity, type Payload } from '@/core/request/identity';
import { told } from '@/core/request/told';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { URL_FIELD_COACHING } from '@/editions/config';
import { getWorkMenu, type WorkMenuItem } from '@/storage/library/courses';
import { font, space } from '@/Themes/tokens';

const coachingPage: Payload = {
  joiner: '&data=',
  record: ({ employee }) => ({ AccountId: employee.accountId, EmployeeId: employee.employeeId }),
};

/** The web forms that the employee may fill in, chiefly of field coaching. */
export function MenuWork({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const menu = useAppState((state) => state.kpiinfo);
  const { data: forms = [], isLoading, hasFailed, reload } = useLoaded(() => getWorkMenu().catch(told));
  const open = async ({ accessKey, title }: WorkMenuItem) => {
    const link = await addressWithIdentity(URL_FIELD_COACHING + (accessKey ?? ''), coachingPage);
    navigation.navigate('WebView', { link, titlePage: title });
  };
  return (
    <Page>
      <HeaderCustom title={route.params?.titlePage || menu.menuNameVN} leftFunc={navigation.goBack} />
      <LoadingView isLoading={isLoading} />
      {!isLoading && !forms.length && <NoRows text="Chưa có biểu mẫu" isKnown={!hasFailed} onRetry={reload} />}
      <GroupedList
        rows={forms}
        columns={2}
        renderRow={(form) => <FormTile form={form} onPress={form.Id === 0 ? undefined : () => void open(form)} />}
        empty=""
      />
    </Page>
  );
}

function FormTile({ form: { title, subTitle }, onPress }: { form: WorkMenuItem; onPress?: () => void }) {
  const { accent, greylight, surface } = useColors();
  return (
    <View style={styles.place}>
      <Card onPress={onPress} style={[styles.tile, !onPress && { opacity: 0.5 }]}>
        <View style={[styles.disc, { backgroundColor: surface }]}>
          <Icon name="book-reader" size={32} color={accent} />
        </View>
        <AppText numberOfLines={3} style={styles.title}>
          {title}
        </AppText>
        <AppText numberOfLines={2} style={[styles.line, { color: greylight }]}>
          {subTitle}
        </AppText>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, padding: space.s },
  tile: { flex: 1, minHeight: 180, alignItems: 'center' },
  disc: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  title: { fontWeight: '600', textAlign: 'center' },
  line: { fontSize: font.small, textAlign: 'center' },
});
