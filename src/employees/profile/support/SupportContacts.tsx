import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { Button } from '@/components/view/Button';
import { NoRows } from '@/components/view/NoRows';
import { reasonOf } from '@/core/format/text';
import { alertConfirm, MessageInfo } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { sendMail } from '@/platform/outside';
import { EmployeeAPI, type SupportContact } from '@/storage/employee/EmployeeAPI';
import { font, space } from '@/Themes/tokens';
import { chat, dial } from '../../parts/contact';

/** Who helps the employee, and the ways to reach them. */
export function SupportContacts() {
  const { data, isLoading, reload } = useLoaded(EmployeeAPI.getDataContactInfo);
  if (!data && isLoading) return <LoadingView isLoading />;
  if (!data?.length) return <NoRows text="Chưa có thông tin liên hệ" isKnown={!!data} onRetry={reload} />;
  return (
    <View style={styles.contacts}>
      {data.map((contact) => (
        <Contact key={JSON.stringify(contact)} contact={contact} />
      ))}
    </View>
  );
}

const mail = (address: string) =>
  sendMail({ to: [address], subject: 'Support Mail', body: '' }).catch((error) =>
    MessageInfo('', `Lỗi Email: ${reasonOf(error)}`),
  );

function Contact({ contact: { FullName, Description, PhoneNumber, Email } }: { contact: SupportContact }) {
  const name = FullName ?? '';
  const ask = (text: string, act: (text: string) => unknown, yes: string) =>
    alertConfirm(name, text, () => act(text), undefined, yes, 'Đóng');
  return (
    <View style={styles.contact}>
      <AppText style={styles.name}>{name}</AppText>
      {!!Description && <AppText style={styles.description}>{Description}</AppText>}
      {!!PhoneNumber && <AppText selectable>{`SĐT: ${PhoneNumber}`}</AppText>}
      {!!Email && <AppText selectable>{`Email: ${Email}`}</AppText>}
      <View style={styles.ways}>
        {!!PhoneNumber && (
          <>
            <Button
              kind="quiet"
              icon="phone"
              title="Gọi"
              onPress={() => ask(PhoneNumber, dial, 'Gọi ngay')}
              style={styles.way}
            />
            <Button
              kind="quiet"
              icon="comment-dots"
              title="Zalo"
              onPress={() => chat(PhoneNumber)}
              style={styles.way}
            />
          </>
        )}
        {!!Email && (
          <Button
            kind="quiet"
            icon="envelope"
            title="Email"
            onPress={() => ask(Email, mail, 'Gửi ngay')}
            style={styles.way}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  contacts: { gap: space.xl },
  contact: { gap: space.s },
  name: { fontSize: font.title, fontWeight: '700' },
  description: { fontStyle: 'italic' },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  way: { flexGrow: 1, paddingHorizontal: space.s },
});
