import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { LoadingView } from '@/components/loading/LoadingView';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { DisplayContext } from '@/storage/display/DisplayContext';
import { space } from '@/Themes/tokens';
import { useReportRows } from '../../kit/frame/useReportRows';
import { addedFirst, RemoveProduct } from '../../kit/productForm/MoreProducts';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { has } from '../../kit/rules/rows';
import { listInput, ruleOf } from './amounts';

interface Props {
  /** Sent, or of another day. */
  upload: boolean;
  /** A change of it reads the products again. */
  version: number;
}

const noHeadings: [] = [];

/** The products of a visit's targets with their numbers. */
export function InputDisplay({ upload, version }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const key = `${upload} ${version}`;
  const { data: tabs } = useLoaded(() => DisplayContext.DisplayGroup(visit), key);
  const { rows, isFree, rewrite, form } = useReportRows({
    report: { ...visit, reportId },
    load: async () => addedFirst(await DisplayContext.DisplayTargetGetList(visit)),
    version: key,
    id: 'id',
    save: ({ id }, values) => DisplayContext.DTUpdateItem({ id, ...values }),
  });
  if (!rows || !tabs) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  const isOpen = !upload && isFree;
  return (
    <ProductForm
      {...form}
      isBare
      isOpen={() => isOpen}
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

const answers = [
  [1, 'Đủ'],
  [0, 'Thiếu'],
] as const;

interface MaterialProps {
  value: number | null;
  isOpen: boolean;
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
