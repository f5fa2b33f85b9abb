/*
 * Lists the visit's target products in tabs, with number fields and a choice about the POP
 * material on each card. Tabs and rows are loaded separately, and the form waits for both. A
 * material answer goes through the form's own `onChange`, and removing an added product goes
 * through `rewrite`, so the changes pass through the shared row handling instead of reaching
 * storage on their own.
 */
import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { DisplayContext } from '@/storage/display/DisplayContext';
import { space } from '@/Themes/tokens';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { addedFirst, RemoveProduct } from '../../kit/productForm/MoreProducts';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { has } from '../../kit/rules/rows';
import { listInput, ruleOf } from './amounts';

interface Props {
  report: VisitReport;
  /** How often products were added. A new value loads them again. */
  additions: number;
}

/**
 * Kept outside the component so that `ProductForm` gets the same array on each render.
 */
const noHeadings: [] = [];

/** The products of a visit's targets with their numbers. */
export function InputDisplay({ report, additions }: Props) {
  const { visit, isOpen } = report;
  // Depends on `additions` like the rows do, so that tabs and rows are both read again after
  // products were added.
  const { data: tabs } = useLoaded(() => DisplayContext.DisplayGroup(visit), additions);
  const { rows, rewrite, form } = useReportRows({
    report,
    // The order is set while loading and not while drawing, so typing in a card does not move it.
    load: async () => addedFirst(await DisplayContext.DisplayTargetGetList(visit)),
    version: additions,
    id: 'id',
    // The `id` of the row names the entry to update; the product itself is not part of the call.
    save: ({ id }, values) => DisplayContext.DTUpdateItem({ id, ...values }),
  });
  if (!rows || !tabs) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <ProductForm
      {...form}
      canEdit={() => isOpen}
      isBare
      rows={rows}
      tabs={tabs}
      isEntered={({ displayValue }) => has(displayValue)}
      levels={noHeadings}
      titleOf={(category) => category ?? ''}
      endFrom={9}
      renderRow={(row, index) => (
        <ProductCard
          row={row}
          index={index}
          note={[row.subCategory, row.segment, row.subCategories].filter(Boolean).join(' ')}
          fields={listInput}
          ruleOf={(input) => ruleOf(input, row.productName, index)}
          beside={
            !!row.addMore && isOpen && <RemoveProduct onPress={() => rewrite(() => DisplayContext.removeAdd(row))} />
          }
        >
          <Material value={row.popValue} isOpen={isOpen} onChange={(popValue) => form.onChange(row, { popValue })} />
        </ProductCard>
      )}
    />
  );
}

/**
 * 0 is an answer of its own. The strict comparison in `Material` keeps null apart from it, so an
 * unanswered row shows neither pill as chosen.
 */
const answers = [
  [1, 'Đủ'],
  [0, 'Thiếu'],
] as const;

interface MaterialProps {
  value: number | null;
  isOpen: boolean;
  /**
   * Receives 1 or 0, never null: once given, an answer can be changed here but not taken back. In
   * a closed report a press does nothing, though the chosen pill stays marked.
   */
  onChange: (value: number) => void;
}

/** Whether the material at the point of sale is complete. */
const Material = ({ value, isOpen, onChange }: MaterialProps) => (
  <View role="radiogroup" aria-label="POP" style={styles.material}>
    <AppText>POP</AppText>
    {answers.map(([answer, text]) => (
      <Pill key={answer} text={text} chosen={value === answer} onPress={() => isOpen && onChange(answer)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  material: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
