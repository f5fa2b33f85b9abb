/*
 * Shows the own brand's price report. DisplayReport gets the checks and the choice of fields to
 * pass on, and gives the report to Entries. Entries loads rows and tabs once through
 * useDisplayRows and shares that object with PriceForm for the entries, with the notes and with
 * the tag bar, so they all work on the same rows.
 */
import { LoadingView } from '@/components/loading/LoadingView';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import type { DisplayFacts } from '../frame/checks';
import { DisplayReport } from '../frame/DisplayReport';
import { useDisplaySettings } from '../frame/settings';
import { type DisplayTab, useDisplayRows } from '../frame/useDisplayRows';
import { checksOfOwnBrand } from './checks';
import { PriceForm } from './PriceForm';
import { NoteAction } from './parts';
import { TagBar } from './TagBar';

/**
 * Picks the fields by name, so a new column of a product is not passed on until it is added here.
 * The tag ids are included, but not their colours.
 */
const dataOf = ({ products }: DisplayFacts) =>
  products.map(({ productId, quanity, price, tagPOPId, tagDisplayId, displayComment }) => ({
    productId,
    quanity,
    price,
    tagPOPId,
    tagDisplayId,
    displayComment,
  }));

/** Quantities and prices of the own brand, with a note and photos for each category, and tags for the whole report. */
export function DisplayPriceTRK({ navigation }: ScreenProps) {
  const checks = checksOfOwnBrand(useDisplaySettings());
  return (
    <DisplayReport navigation={navigation} closedBy={['otherDay', 'lock']} checks={checks} dataOf={dataOf}>
      {(report) => <Entries navigation={navigation} report={report} />}
    </DisplayReport>
  );
}

function Entries({ navigation, report }: { navigation: Navigation; report: VisitReport }) {
  const { isPOP } = useDisplaySettings();
  const display = useDisplayRows(report);
  const { rows, tabs, share, writeNote } = display;
  if (!rows || !tabs) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;
  // `isClosed` locks the clearing and the photos, while `isOpen` permits changes to notes and
  // tags.
  const { isClosed, isOpen } = report;
  const openNote = (tab: DisplayTab) =>
    NoteAction({
      text: rows.find(({ displayRef }) => displayRef === tab.displayRef)?.displayComment,
      isOpen,
      onClose: (text) => writeNote(tab, text),
    });
  // The tag bar appears only if the settings ask for it. It can read the tags from the first row
  // because `share` writes them to all rows. With no rows it gets undefined.
  return (
    <PriceForm
      hasPrices
      display={display}
      rows={rows}
      tabs={tabs}
      isClosed={isClosed}
      top={!!isPOP && <TagBar row={rows[0]} isOpen={isOpen} share={share} />}
      renderHead={(tab) => (
        <CategoryPhotos
          byGroups
          navigation={navigation}
          category={tab.categoryName ?? ''}
          isClosed={isClosed}
          onNote={() => openNote(tab)}
        />
      )}
    />
  );
}
