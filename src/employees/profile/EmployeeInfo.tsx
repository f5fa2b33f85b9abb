import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { Button } from '@/components/view/Button';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { emit } from '@/core/events/events';
import { useEvent } from '@/core/events/hooks';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { ActionMenu } from '@/reports/kit/groupedRows/ActionMenu';
import { space } from '@/Themes/tokens';
import { actionsOf } from './actions';
import { GroupCard } from './GroupCard';
import { Portrait } from './Portrait';
import { groupsOf } from './rules';
import { ProfileForm, useGroupForm } from './useGroupForm';
import { useProfile } from './useProfile';

/** The employee's own data, in the groups that the server defines, and a form for one group at a time. */
export function EmployeeInfo({ navigation }: ScreenProps) {
  const { light, surface } = useColors();
  const user = useAppState((state) => state.userinfo);
  const profile = useProfile();
  const groups = groupsOf(profile.data?.groups ?? []);
  const form = useGroupForm(profile, groups);
  const isClosed = useCheckAfter();
  useLeaving({ navigation, hasEntries: form.hasEntries, onDrop: form.drop });
  useEvent('SYNC_DATA_EMPLOYEE', () => void form.save());

  const isEditing = form.group !== undefined;
  const leave = () => {
    isClosed.current = true;
    navigation.goBack();
  };
  return (
    <Page>
      <HeaderCustom title="Thông tin nhân viên" leftFunc={leave} />
      {!profile.data &&
        (profile.isLoading ? <LoadingView isLoading /> : <NoRows text="" isKnown={false} onRetry={profile.reload} />)}
      {profile.data && (
        <ProfileForm value={form}>
          <FaultPlace value={form.fault}>
            <FormScroll
              refreshControl={
                <PullDown refreshing={profile.isLoading} onRefresh={() => void profile.run(profile.reload)} />
              }
              contentContainerStyle={styles.content}
            >
              <Portrait profile={profile} />
              {groups.map((group) => (
                <GroupCard
                  key={group.key}
                  group={group}
                  isOpen={form.isShown(group)}
                  isEdited={form.group === group.key}
                  onPress={() => form.toggle(group)}
                  onEdit={group.isEditable && !isEditing && !profile.isBusy ? () => form.begin(group.key) : undefined}
                />
              ))}
            </FormScroll>
          </FaultPlace>
          {isEditing ? (
            <View style={[styles.bar, { backgroundColor: light, borderColor: surface }]}>
              <Button
                kind="quiet"
                title="Hủy"
                disabled={profile.isBusy}
                onPress={() => void form.cancel()}
                style={styles.button}
              />
              <Button icon="save" title="Lưu dữ liệu" busy={profile.isBusy} onPress={form.save} style={styles.button} />
            </View>
          ) : (
            !profile.isBusy && <ActionMenu actions={actionsOf(profile, user, navigation)} />
          )}
        </ProfileForm>
      )}
    </Page>
  );
}

/** After the profile was closed by its button, the home checks whether data is still missing. */
function useCheckAfter() {
  const isClosed = useRef(false);
  useEffect(
    () => () => {
      if (isClosed.current) emit('REVALID_EMPLOYEEINFO');
    },
    [],
  );
  return isClosed;
}

const styles = StyleSheet.create({
  content: { gap: space.l, padding: space.l, paddingBottom: 120 },
  bar: { flexDirection: 'row', gap: space.m, padding: space.m, borderTopWidth: 1 },
  button: { flex: 1 },
});
