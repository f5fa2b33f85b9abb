import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { Page } from '@/components/view/Page';
import { calendarTime } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { getLstMessengerPayslip, type Message, updateMessenger } from '@/storage/queries/messages';
import { ColorRand } from '@/Themes/colors';
import { font, space } from '@/Themes/tokens';
import { LockPage } from '../lock/LockPage';
import { useLock } from '../lock/useLock';

const title = 'Quản lý tin nhắn lương';

/** The payslips that came as messages. */
export function PaySlip({ navigation }: ScreenProps) {
  const lock = useLock();
  const { data: messages = [], isLoading, change } = useLoaded(getLstMessengerPayslip);

  const open = (message: Message) => {
    change((all) => all.map((one) => (one === message ? { ...one, seen: 1 } : one)));
    void updateMessenger(Number(message.id));
    navigation.navigate('o-payslip-detail', message);
  };

  if (!lock.isOpen) return <LockPage title={title} lock={lock} onBack={navigation.goBack} />;
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={navigation.goBack} />
      <GroupedList
        rows={messages}
        renderRow={(message, index) => <Row message={message} index={index} onPress={() => open(message)} />}
        empty={isLoading ? '' : undefined}
      />
    </Page>
  );
}

interface RowProps {
  message: Message;
  /** From 0. */
  index: number;
  onPress: () => void;
}

function Row({ message, index, onPress }: RowProps) {
  const { light, surface, greylight } = useColors();
  const { fill, ink } = filled(ColorRand(index));
  const weight = message.seen !== 1 && styles.unread;
  return (
    <Press onPress={onPress} style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <View style={[styles.disc, { backgroundColor: fill }]}>
        <AppText style={[styles.place, { color: ink }]} maxFontSizeMultiplier={1}>
          {index + 1}
        </AppText>
      </View>
      <View style={styles.texts}>
        <AppText style={weight}>{message.title}</AppText>
        <AppText numberOfLines={3} style={[styles.time, { color: greylight }, weight]}>
          {phrase`Đã nhận ${calendarTime(message.createdDate)}`}
        </AppText>
      </View>
      <Icon name="chevron-right" size={14} color={greylight} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l, borderBottomWidth: 1 },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  place: { fontWeight: '700' },
  texts: { flex: 1, gap: space.xs },
  time: { fontSize: font.small, textAlign: 'right' },
  unread: { fontWeight: '700' },
});
