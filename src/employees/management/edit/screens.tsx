import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { company } from '@/editions/config';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { font, space } from '@/Themes/tokens';
import { AccountMark } from '../AccountMark';
import { Portrait } from '../Portrait';
import { type FormKind, isPermanent, isResigned } from './entry';
import { AccountChoose, FieldCustom, FromDateToDate, GenderChoose, PhoneField, WorkingStatusChange } from './fields';
import { ofGroups } from './ofGroups';
import { ofManager } from './ofManager';
import { ResignView } from './ResignView';
import { type EmployeeForm, useEmployeeForm } from './useEmployeeForm';

type Props = ScreenProps<{ employee: ManagedEmployee }>;

export const EditProfileEmployee = (props: Props) => <EditScreen {...props} kind={ofManager} />;
export const EmployeeEdit = (props: Props) => <EditScreen {...props} kind={ofGroups} />;

/** Lets a supervisor correct an employee's data and change the working status. */
function EditScreen({ kind, ...screen }: Props & { kind: FormKind }) {
  const { light, surface } = useColors();
  const form = useEmployeeForm(kind, screen);
  const { entry, settings } = form;
  const tellsWhy = kind.isFull || settings.isShowResign;
  return (
    <Page>
      <HeaderCustom title="Thông tin nhân viên" leftFunc={form.isOpen && screen.navigation.goBack} />
      <FaultPlace value={form.fault}>
        <FormScroll contentContainerStyle={styles.content}>
          <Head form={form} />
          <FieldCustom form={form} keyItem="lastName" title="Họ" placeholder="vd: Nguyen" />
          <FieldCustom form={form} keyItem="fisrtName" title="Tên đệm & Tên" placeholder="vd: Van A" />
          <GenderChoose form={form} />
          <PhoneField form={form} />
          <FieldCustom
            form={form}
            keyItem="email"
            title="Email"
            placeholder={`nguyenvana@${company.mainDomain}`}
            keyboardType="email-address"
          />
          <FieldCustom form={form} keyItem={kind.address} title="Địa chỉ" placeholder="Địa chỉ" multiline />
          {kind.isFull && <AccountChoose form={form} />}
          <WorkingStatusChange form={form} />
          {isResigned(entry)
            ? tellsWhy && <ResignView form={form} />
            : !isPermanent(entry) && <FromDateToDate form={form} />}
        </FormScroll>
      </FaultPlace>
      <View style={[styles.bar, { backgroundColor: light, borderColor: surface }]}>
        <Button icon="save" title="Cập nhật thông tin" busy={!form.isOpen} onPress={form.save} />
      </View>
    </Page>
  );
}

function Head({ form: { kind, entry, isOpen, changePhoto } }: { form: EmployeeForm }) {
  const { primary, accent, greylight } = useColors();
  return (
    <View style={styles.head}>
      <View>
        <Press
          aria-label="Xem ảnh đại diện"
          disabled={!entry.photo}
          onPress={() => viewPhotos([{ photoPath: entry.photo }])}
        >
          <Portrait employee={entry} size={88} color={primary} />
        </Press>
        {kind.isFull && isOpen && (
          <View style={styles.camera}>
            <ButtonAction iconName="camera" iconSize={18} iconColor={accent} sizeView={36} onPress={changePhoto} />
          </View>
        )}
      </View>
      <View style={styles.names}>
        <View style={styles.line}>
          <AppText role="heading" style={styles.name}>
            {entry.employeeName || entry.fullName}
          </AppText>
          <AccountMark status={entry.status} />
        </View>
        <AppText style={{ color: greylight }}>{phrase`Code: ${entry.employeeCode}`}</AppText>
        <AppText style={{ color: greylight }}>{phrase`User: ${entry.username}`}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  camera: { position: 'absolute', right: -space.xs, bottom: -space.xs },
  names: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexShrink: 1, fontSize: font.title, fontWeight: '700' },
  bar: { padding: space.m, borderTopWidth: 1 },
});
