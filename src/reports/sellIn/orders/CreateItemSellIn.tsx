import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { useBackButton } from '@/core/events/hooks';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { Questions } from '@/inputs/Questions';
import { space } from '@/Themes/tokens';
import { levels } from './cascade';
import { hasProduct } from './entry';
import { questionsOf } from './questions';
import { type LineFormPlan, useLineForm } from './useLineForm';

/** A line of an order that a store gives its distributor. */
export function CreateItemSellIn(plan: LineFormPlan) {
  const { entry, edit, chooseFrom, save, leave, busy, fault, isOpen } = useLineForm(plan);
  useBackButton(() => {
    void leave();
    return true;
  });
  return (
    <Page>
      <HeaderCustom
        title="Khai báo số bán"
        leftFunc={() => void leave()}
        iconRight="save"
        rightFunc={() => void save()}
        busy={busy}
      />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.fields}>
          <FormGroup title="Số hóa đơn" value={entry.orderNo} />
          {levels.map(
            ([level, label]) =>
              (level !== 'product' || hasProduct(entry)) && (
                <ChoiceBox
                  key={level}
                  name={`${level}Id`}
                  label={label}
                  value={entry[`${level}Name`]}
                  isOpen={isOpen}
                  onPress={() => chooseFrom(level)}
                />
              ),
          )}
          <Questions questions={questionsOf(entry)} isOpen={isOpen} onChange={edit} />
        </FormScroll>
      </FaultPlace>
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.l, padding: space.l, paddingBottom: space.xxl } });
