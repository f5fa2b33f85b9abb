import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { Icon } from '@/components/icon/Icon';
import { LoadingView } from '@/components/loading/LoadingView';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useLoaded } from '@/core/view/useLoaded';
import { DisplayContext, type TargetProduct } from '@/storage/display/DisplayContext';
import { space, touch } from '@/Themes/tokens';
import { useReportRows } from '../frame/useReportRows';
import { ProductCard } from '../productForm/ProductCard';
import { ProductForm } from '../productForm/ProductForm';
import { has } from '../rules/rows';
import { listInput, ruleOf } from './amounts';

interface Props {
  /** Sent, or of another day. */
  upload: boolean;
  /** A change of it reads the products again. */
  version: number;
}

const noHeadings: [] = [];

/** What the user has added stands before the targets. */
async function addedFirst(rows: Promise<TargetProduct[]>) {
  return (await rows).toSorted((a, b) => Number(b.addMore ?? 0) - Number(a.addMore ?? 0));
}

/** The products of a visit's targets with their numbers. */
export function InputDisplay({ upload, version }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const key = `${upload} ${version}`;
  const { data: tabs } = useLoaded(() => DisplayContext.DisplayGroup(visit), key);
  const { rows, isFree, rewrite, form } = useReportRows({
    report: { ...visit, reportId },
    load: () => addedFirst(DisplayContext.DisplayTargetGetList(visit)),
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
          beside={!!row.addMore && isOpen && <Remove onPress={() => rewrite(() => DisplayContext.removeAdd(row))} />}
        >
          <Material value={row.popValue} isOpen={isOpen} onChange={(popValue) => form.onChange(row, { popValue })} />
        </ProductCard>
      )}
    />
  );
}

function Remove({ onPress }: { onPress: () => unknown }) {
  const { danger } = useColors();
  return (
    <Press aria-label="Bỏ sản phẩm" onPress={onPress} style={styles.remove}>
      <Icon name="minus-circle" size={20} color={danger} />
    </Press>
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
  remove: { minWidth: touch, minHeight: touch, alignItems: 'center', justifyContent: 'center' },
  material: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
