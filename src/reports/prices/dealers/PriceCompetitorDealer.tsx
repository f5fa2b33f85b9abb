import { StyleSheet, View } from 'react-native';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { ChosenField } from '@/inputs/ChosenField';
import { space } from '@/Themes/tokens';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { isEntered } from '../../kit/rules/entries';
import { PricedProduct } from './PricedProduct';
import type { PriceRow } from './sheet';
import { useDealerSheet } from './useDealerSheet';

const levels = [
  { by: 'subCatId', title: ({ subCategory }: PriceRow) => subCategory ?? '' },
  { by: 'segmentId', title: ({ segment }: PriceRow) => segment ?? '' },
] as const;
const searchIn = ['productCode', 'productName', 'category', 'segment', 'subCateName', 'subCategory'] as const;
const filters = { entered: 'Xem dữ liệu đã nhập', chosen: 'Xem dữ liệu đã chọn' };
const fits = { chosen: ({ isCheck }: PriceRow) => isCheck === 1 };

/** The prices of other brands' products at a chain of stores on a day. This report belongs to no visit. */
export function PriceCompetitorDealer({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { sheet, day, choose, send, busy, fault, clear, form } = useDealerSheet(navigation);
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={() => navigation.goBack()}
        iconRight="cloud-upload-alt"
        rightFunc={!sheet?.isSent && send}
        busy={busy}
      />
      <View style={styles.dealer}>
        <ChosenField icon="store" text={sheet?.title} hint="Chọn chuỗi" isOpen={!busy} onPress={choose} />
      </View>
      {!sheet && <EmptyState icon="store" text="Chưa chọn chuỗi" />}
      {sheet && (
        <FaultPlace value={fault}>
          <ProductForm
            key={`${sheet.dealerCode} ${day}`}
            {...form}
            rows={sheet.rows}
            byBrand
            tabs={sheet.brands.map(({ CompetitorId, CompetitorName }) => ({
              divisionId: CompetitorId,
              division: CompetitorName,
            }))}
            levels={levels}
            searchIn={searchIn}
            isEntered={isEntered(sheet.inputs, sheet.notes)}
            filters={filters}
            fits={fits}
            endFrom={6}
            tools={(_, showAll) =>
              sheet.isSent
                ? []
                : [
                    clearing({
                      title: 'Xóa dữ liệu đã nhập',
                      ask: askToClear(),
                      clear: () => clear().then(showAll),
                    }),
                  ]
            }
            renderRow={(row, index) => <PricedProduct row={row} index={index} sheet={sheet} />}
          />
        </FaultPlace>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ dealer: { padding: space.l, paddingBottom: 0 } });
