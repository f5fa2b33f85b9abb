import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { PosmInGuid, type PosmRow } from '@/storage/materials/products';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type ProductRow, useRowForm } from '../productForm/rowForm';
import { type Label, labelsIn, withCount } from './labels';

interface Props {
  item: ProductRow & Pick<PosmRow, 'posmList'>;
  isSent: boolean;
  /** Set while the product is not displayed, so that there is nothing to label. */
  disabled?: boolean;
}

/** The labels on a displayed product, each with its count. */
export function POSMUI({ item, isSent, disabled }: Props) {
  const { success, danger, warning, grayLight, greylight } = useColors();
  const { onChange, canEdit } = useRowForm();
  const [, run] = useBusy();
  const labels = labelsIn(item.posmList);
  if (!labels.length && isSent) return null;
  const open = () =>
    run(async () => {
      await showLabels({
        title: item.productName ?? '',
        labels: labels.length ? labels : await PosmInGuid(item.productId ?? 0),
        isOpen: canEdit(item),
        onChange: (next: Label[]) => onChange(item, { posmList: JSON.stringify(next) }),
      });
    });
  return (
    <View style={styles.labels}>
      <AppText style={[styles.title, { color: greylight }]}>Các loại posm dán trên sản phẩm</AppText>
      <ScrollView
        key={item.productId}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {!labels.length && <Button kind="quiet" icon="plus" title="Thêm" disabled={disabled} onPress={open} />}
        {labels.map(({ posmId, posmName, posmTarget, posmValue }) => (
          <Press
            key={posmId}
            disabled={disabled}
            onPress={open}
            style={[
              styles.chip,
              { borderColor: Number(posmValue) > 0 ? grayLight : warning },
              disabled && { opacity: 0.45 },
            ]}
          >
            {!!posmTarget && <Badge text={posmTarget} color={danger} />}
            <AppText>{posmName}</AppText>
            {typeof posmValue === 'number' && <Badge text={posmValue} color={success} />}
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

interface LabelsOfProduct {
  title: string;
  labels: Label[];
  isOpen: boolean;
  onChange: (labels: Label[]) => void;
}

function LabelSheet({ payload: { title, isOpen, onChange, ...payload }, close }: SheetProps<LabelsOfProduct>) {
  const { surface } = useColors();
  const [labels, setLabels] = useState(payload.labels);
  const count = ({ posmId }: Label, value: number | null) => {
    const next = withCount(labels, posmId, value);
    setLabels(next);
    onChange(next);
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      {labels.map((label) => (
        <View key={label.posmId} style={[styles.row, { borderColor: surface }]}>
          <AppText style={{ flex: 1 }}>{label.posmName}</AppText>
          <NumPad_V2
            item={label}
            value={label.posmValue}
            placeholderText="Số lượng"
            upload={!isOpen}
            handerNumberChange={count}
            containerStyle={styles.count}
          />
        </View>
      ))}
      <Button title="Đóng" onPress={() => close()} />
    </ScrollView>
  );
}

const showLabels = registerSheet('productLabels', LabelSheet);

const styles = StyleSheet.create({
  labels: { gap: space.xs },
  title: { fontSize: font.tiny },
  chips: { gap: space.s },
  chip: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.s },
  row: { minHeight: touch + space.s, flexDirection: 'row', alignItems: 'center', gap: space.m, borderBottomWidth: 1 },
  count: { width: 170 },
});
