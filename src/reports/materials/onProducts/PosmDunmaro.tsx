import { isOn, recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { POSMContext } from '@/storage/materials/POSMContext';
import type { PosmProduct } from '@/storage/materials/products';
import type { ReportVisit } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useResultSheet } from '../../kit/frame/ResultSheet';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { addedFirst, pickProducts } from '../../kit/productForm/MoreProducts';
import { checksOf, isFault, type PosmFacts } from './checks';
import { InputPosm } from './InputPosm';
import type { PosmSettings } from './settings';

const read = async (visit: ReportVisit): Promise<PosmFacts> => ({
  results: await POSMContext.ShowResult(visit),
  rows: await POSMContext.PosmTargetGetList(visit),
});

/** What a store displays of its target products and of others, with the material on each, and photos. */
export function PosmDunmaro({ navigation }: ScreenProps) {
  const settings = recordIn<PosmSettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const report = useVisitReport<PosmFacts>({
    read: ({ visit }) => read(visit),
    checks: checksOf(settings),
    send: (_, { visit }) => POSMContext.PosmUpload(visit),
  });
  const { visit, isClosed } = report;
  const products = useReportRows<PosmProduct>({
    report,
    load: async () => addedFirst(await POSMContext.PosmTargetGetList(visit)),
    id: 'id',
    save: ({ id }, values) => POSMContext.PosmUpdate({ id, ...values }),
  });

  const button = useResultSheet(report, async () => {
    const { results, rows } = await read(visit);
    return {
      title: 'Kết quả',
      lines: results.map((result) => ({
        title: result.title,
        value: result.countInput,
        isShort: isFault(result),
      })),
      note: isOn(settings.isUseNoteProduct)
        ? undefined
        : {
            title: 'Nhập ghi chú',
            placeholder: 'Nhập nội dung ghi chú...',
            text: rows[0]?.posmNote ?? '',
            onChange: (posmNote) =>
              products.share(
                () => true,
                { posmNote },
                () => POSMContext.PosmNote(visit, posmNote),
              ),
          },
    };
  });
  const [, run] = useBusy();
  const addProducts = async () => {
    const chosen = await pickProducts(await POSMContext.GetProductMore(visit));
    if (chosen.length) await products.rewrite(() => POSMContext.AddMoreProduct(chosen));
  };
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.name}
      button={button}
      middle={report.isOpen ? { iconMiddle: 'search', middleFunc: () => void run(addProducts) } : undefined}
      isLoading={!products.rows}
    >
      <EntriesAndPhotos navigation={navigation} isClosed={isClosed}>
        <InputPosm report={report} products={products} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
