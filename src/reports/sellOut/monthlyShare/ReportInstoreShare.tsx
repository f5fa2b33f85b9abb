import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { NumberField } from '@/components/number/NumberField';
import { chooseMonth } from '@/components/period/MonthSheet';
import { pickOne } from '@/components/pick/PickSheet';
import { Button } from '@/components/view/Button';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Share } from './shareRequests';
import { useShareForm } from './useShareForm';

interface Props {
  isOpen: boolean;
  share: Share;
  closeModal: () => void;
}

/** The form for what a brand has sold in a month, by category. */
export function ReportInstoreShare({ isOpen, share, closeModal }: Props) {
  const { form, change, fault, isSending, toggle, setQuantity, send, leave } = useShareForm(share, closeModal);
  const { month, brand, categories, quantities, note } = form;
  const pickMonth = async () => {
    const chosen = await chooseMonth(month);
    if (chosen) change({ month: chosen });
  };
  const pickBrand = async () => {
    const chosen = await pickOne({
      title: 'Chọn hãng',
      rows: share.brands,
      id: 'competitorId',
      name: 'competitorName',
      chosen: [brand?.competitorId],
    });
    if (chosen) change({ brand: chosen });
  };
  return (
    <AppModal visible={isOpen} onClose={leave}>
      <HeaderCustom title="Tạo số bán" leftFunc={leave} iconRight="save" rightFunc={send} busy={isSending} />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.form} pointerEvents={isSending ? 'none' : 'auto'}>
          <Line name="Chọn tháng : ">
            <Button kind="quiet" icon="calendar-alt" title={phrase`${month.month}-${month.year}`} onPress={pickMonth} />
            <AppText>MM-YYYY</AppText>
          </Line>
          <Line name="Hãng : ">
            <Button kind="quiet" icon="chevron-down" title={brand?.competitorName ?? 'Chọn hãng'} onPress={pickBrand} />
          </Line>
          <Line name="Ngành hàng : ">
            {share.categories.map((category) => (
              <Pill
                key={category.categoryId}
                role="button"
                text={category.categoryName}
                chosen={categories.includes(category)}
                onPress={() => toggle(category)}
              />
            ))}
          </Line>
          {categories.map((category) => (
            <View key={category.categoryId} style={styles.quantity}>
              <AppText style={styles.half}>{category.categoryName}</AppText>
              <NumberField
                name={String(category.categoryId)}
                placeholder="Số lượng"
                label={phrase`Số lượng ${category.categoryName}`}
                keepZero={false}
                value={quantities[category.categoryId]}
                onChange={(quantity) => setQuantity(category, quantity)}
                style={styles.half}
              />
            </View>
          ))}
          <FormGroup
            editable
            multiline
            selectTextOnFocus
            title="Ghi chú"
            iconName="comment"
            placeholder="Nhập ghi chú..."
            value={note}
            handleChangeForm={(text) => change({ note: text })}
            onClearTextAndroid={() => change({ note: null })}
          />
        </FormScroll>
      </FaultPlace>
    </AppModal>
  );
}

const Line = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.line}>
    <AppText style={styles.name}>{name}</AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  form: { padding: space.l, gap: space.m },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
  name: { fontWeight: '600' },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  half: { flex: 1 },
});
