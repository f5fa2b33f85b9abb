/*
 * Lays out the fields of an order and reports each edit as a partial order. It holds no state, so
 * a value changes on screen only when the parent passes a new order. Texts are typed here, while
 * day, store, dealer, category and product go through onChoose to a picker. With one product per
 * order its amounts are entered in this form; with several the form only sums up the lines.
 */
import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { phrase } from '@/core/format/text';
import { _competitorName } from '@/editions/config';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { Questions } from '@/inputs/Questions';
import { space } from '@/Themes/tokens';
import { number } from '../orders/questions';
import type { PickType } from './choices';
import { EnteredLines } from './EnteredLines';
import { hasSeveral, type Order, type OrderSettings } from './order';

interface Props {
  order: Order;
  settings: OrderSettings;
  isOpen: boolean;
  onChange: (part: Partial<Order>) => void;
  /** Opens the picker. */
  onChoose: (type: PickType) => void;
}

/** The head of an order and, once it has a store, its lines. */
export function OrderForm({ order, settings, isOpen, onChange, onChoose }: Props) {
  const { store, dealer, lines } = order;
  // An order without lines reads as one empty line, so the fields below find undefined instead of
  // failing. It matters only for orders with one product.
  const [line = {}] = lines;
  const several = hasSeveral(settings);

  const typed = (name: 'orderNo' | 'notes', title: string) => {
    // The field name becomes the key, so typing in the notes reports only { notes: text }.
    const change = (text: string) => onChange({ [name]: text });
    return (
      <FormGroup
        multiline
        title={title}
        placeholder={title}
        editable={isOpen}
        value={order[name]}
        handleChangeForm={change}
      />
    );
  };
  // The names equal the fields that the checks give as the place of a refusal, such as 'store',
  // 'dealer' or 'product'. Rename them together, or the refusal no longer matches its field.
  const choice = (type: PickType, name: string, icon: string, text: string | null | undefined, hint: string) => (
    // With several products there is no text. A change of their number then ends the mark of a failed check.
    <Labelled name={name} answer={text ?? lines.length}>
      <ChosenField icon={icon} text={text} hint={hint} isOpen={isOpen} onPress={() => onChoose(type)} />
    </Labelled>
  );
  // Dealer, category, product and amounts stay hidden until a store is chosen. In an order with
  // one product, new amounts are merged into the line and replace the whole list: { id: 1,
  // quantityValue: 2 } and { priceValue: 2000 } become one line with all three values.
  return (
    <FormScroll contentContainerStyle={styles.fields}>
      {typed('orderNo', 'Số hóa đơn')}
      {choice('TYPE_CALENDAR', 'day', 'calendar-alt', order.day, 'Chọn ngày')}
      <ChosenField icon="tag" text={_competitorName} hint="Hãng" isOpen={false} onPress={() => {}} />
      {choice('TYPE_STORELIST', 'store', 'store', store?.name, settings.shopName || 'Danh sách cửa hàng')}
      {store &&
        choice(
          'TYPE_DEALER',
          'dealer',
          'truck',
          dealer && phrase`Nhà phân phối : ${dealer.name}`,
          settings.dealerName || 'Nhà phân phối',
        )}
      {store && !several && choice('TYPE_CATEGORY', 'category', 'list', line.categoryName, 'Ngành hàng')}
      {store && choice('TYPE_PRODUCTS', 'product', 'box', several ? null : line.name, 'Sản phẩm')}
      {store && several && <EnteredLines lines={lines} settings={settings} />}
      {store && !several && (
        <Questions
          questions={[
            number(line, 'quantityValue', 'Số lượng', 'Số lượng'),
            number(line, 'priceValue', 'Giá', 'Giá nhập'),
          ]}
          isOpen={isOpen}
          onChange={(amounts) => onChange({ lines: [{ ...line, ...amounts }] })}
        />
      )}
      {typed('notes', 'Ghi chú')}
    </FormScroll>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.l, padding: space.l, paddingBottom: space.xxl } });
