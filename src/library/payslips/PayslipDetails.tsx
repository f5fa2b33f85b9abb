import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { Button } from '@/components/view/Button';
import { ListRow } from '@/components/view/ListRow';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { chat, dial } from '@/employees/parts/contact';
import type { PayslipItem } from '@/storage/library/PayslipAPI';
import { font, radius, space } from '@/Themes/tokens';
import { AmountLine } from './AmountLine';
import { contactOf, linesOf } from './payslip';

export function PayslipDetails({ navigation, route }: ScreenProps<{ item: PayslipItem }>) {
  const { item } = route.params;
  return (
    <Page>
      <HeaderCustom title="Chi tiết lương" leftFunc={navigation.goBack} />
      <GroupedList
        rows={linesOf(item.jsonContent)}
        renderRow={({ name, amount }) => (
          <ListRow>
            <AppText style={styles.name}>{name}</AppText>
            <AppText style={styles.amount}>{amount}</AppText>
          </ListRow>
        )}
        empty=""
        header={<Summary payslip={item} />}
        footer={<Contact footer={item.footer} />}
      />
    </Page>
  );
}

function Summary({ payslip }: { payslip: PayslipItem }) {
  const { fill, ink } = filled(useColors().primary);
  return (
    <View style={[styles.summary, { backgroundColor: fill }]}>
      <AppText role="heading" style={[styles.heading, { color: ink }]}>
        {payslip.headerContent}
      </AppText>
      <AmountLine label="Tổng thu nhập:" value={payslip.totalSalary} color={ink} />
      <AmountLine label="Trừ BHXH:" value={payslip.insuranceCost} color={ink} />
      <AmountLine label="Trừ thuế TNCN:" value={payslip.incomeTaxCost} color={ink} />
      <AmountLine isTotal label="Lương thực nhận:" value={payslip.actualSalary} color={ink} />
    </View>
  );
}

/** Who answers questions about the payslip. */
function Contact({ footer }: Pick<PayslipItem, 'footer'>) {
  const { label, phone } = contactOf(footer);
  return (
    <View style={styles.contact}>
      <View style={styles.person}>
        <AppText>{label}</AppText>
        <AppText style={styles.phone}>{phone}</AppText>
      </View>
      {!!phone && (
        <View style={styles.buttons}>
          <Button kind="quiet" icon="comment-dots" title="Zalo" onPress={() => chat(phone)} />
          <Button icon="phone" title="Gọi" onPress={() => dial(phone)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { margin: space.l, padding: space.l, gap: space.s, borderRadius: radius.m },
  heading: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  name: { flex: 1, fontSize: font.small },
  amount: { fontSize: font.small, fontWeight: '700', textAlign: 'right' },
  contact: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.s,
    padding: space.l,
    paddingBottom: 90,
  },
  // The phone number stays in one piece. With large letters, the buttons continue on the next line.
  person: { flex: 1, minWidth: 120, gap: space.xs },
  buttons: { flexDirection: 'row', gap: space.s },
  phone: { fontWeight: '700' },
});
