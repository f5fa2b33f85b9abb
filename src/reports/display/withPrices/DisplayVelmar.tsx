/*
 * Shows a price report for several brands, one at a time. Entries loads the rows of the brands
 * together and derives the chips from the tabs that are to be reported. The chosen chip gives
 * `brandId`, which selects what the form shows and which rows take the mock-up count and the note.
 * Both of these belong to a brand, not to a product or category.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { LoadingView } from '@/components/loading/LoadingView';
import { NumberField } from '@/components/number/NumberField';
import { Button } from '@/components/view/Button';
import { removeDuplicate } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId } from '@/editions/config';
import { updateMockupDisplay } from '@/storage/display/entries';
import { getReportedTabs } from '@/storage/display/products';
import { everyBrand } from '@/storage/queries/brands';
import { space } from '@/Themes/tokens';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import type { DisplayFacts } from '../frame/checks';
import { DisplayReport } from '../frame/DisplayReport';
import { useDisplaySettings } from '../frame/settings';
import { useDisplayRows } from '../frame/useDisplayRows';
import { checksOfBrands } from './checks';
import { PriceForm } from './PriceForm';
import { NoteAction } from './parts';

/**
 * Passes on the rows with all their fields. The new array keeps a later sort or removal from
 * reaching the facts.
 */
const asRead = ({ rows }: DisplayFacts) => [...rows];

/** Quantities and prices brand by brand, each with its mock-ups and a note. */
export function DisplayVelmar({ navigation }: ScreenProps) {
  const checks = checksOfBrands(useDisplaySettings());
  return (
    <DisplayReport
      hasAllBrands
      onlyReported
      navigation={navigation}
      closedBy={['otherDay', 'lock']}
      checks={checks}
      dataOf={asRead}
    >
      {(report) => <Entries report={report} />}
    </DisplayReport>
  );
}

function Entries({ report }: { report: VisitReport }) {
  const { inputPrice } = useDisplaySettings();
  // Does not depend on the chosen brand, so another chip needs no new load.
  const display = useDisplayRows(report, everyBrand);
  const { rows, share, writeNote, form } = display;
  const { data: tabs } = useLoaded(getReportedTabs);
  // Holds what the user asked for, which may differ from the brand shown. If 1 is chosen but the
  // brands are 2 and 3, `brandId` below becomes 2. With no brands at all it is 0.
  const [chosen, setBrandId] = useState(_competitorId);
  if (!rows || !tabs) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;

  // Several tabs can belong to one brand. Tabs with the divisions 1, 1 and 2 give two chips.
  const brands = removeDuplicate(tabs, 'divisionId').map(({ divisionId, division }) => ({
    id: divisionId ?? 0,
    name: division ?? '',
  }));
  // The own brand may have no category to report.
  const brandId = (brands.find(({ id }) => id === chosen) ?? brands[0])?.id ?? 0;
  // Any row of the brand would do, since the count and the note are shared by all of them. A brand
  // without rows leaves this undefined, and then the line with the mock-ups is not shown.
  const first = rows.find(({ divisionId }) => divisionId === brandId);
  // Takes the place of a tab in writeNote. The null displayRef says that the note is for the brand
  // and not for one category.
  const ofBrand = { displayRef: null, division: first?.division ?? null };
  // All rows of the brand take the new count on the screen, while storage gets a single update by
  // the name of the division. If only the first row took it, the rows of one brand would disagree.
  const countMockups = (mockupValue: number | null) =>
    share(
      ({ divisionId }) => divisionId === brandId,
      { mockupValue },
      () => updateMockupDisplay({ workId: report.visit.workId, division: first?.division, mockupValue }),
    );
  return (
    <PriceForm
      onlyFilled
      hasPrices={!!inputPrice}
      display={display}
      rows={rows}
      tabs={tabs}
      brandId={brandId}
      onBrand={setBrandId}
      isClosed={report.isClosed}
      top={
        <>
          <ChipBar chips={brands} chosen={[brandId]} onPress={({ id }) => setBrandId(id)} />
          {first && (
            <View style={styles.mockups}>
              <AppText style={styles.label}>{phrase`Mockup ${first.division}`}</AppText>
              <NumberField
                value={first.mockupValue}
                onChange={countMockups}
                placeholder="Nhập số lượng"
                label={phrase`Mockup ${first.division}`}
                editable={form.canEdit()}
                style={styles.count}
              />
              <Button
                kind="quiet"
                icon="comment-alt"
                title="Ghi chú"
                style={styles.note}
                onPress={() =>
                  NoteAction({
                    text: first.displayComment,
                    isOpen: report.isOpen,
                    onClose: (text) => writeNote(ofBrand, text),
                  })
                }
              />
            </View>
          )}
        </>
      }
    />
  );
}

/**
 * The name takes the free space of its line and the field keeps its width. The automatic margin
 * holds the note button at the right edge even after it has moved to the next line.
 */
const styles = StyleSheet.create({
  // If a small phone has no room for the name of the brand, the note button moves to the next line. With `flexShrink` on
  // the name, the phone would break the name instead.
  mockups: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingBottom: space.s,
  },
  label: { flexGrow: 1, flexBasis: 80, fontWeight: '600' },
  count: { width: 112 },
  note: { marginLeft: 'auto' },
});
