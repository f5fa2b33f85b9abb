/*
 * Shows a card for each line of a form, with the questions that the line asks, and sends the form
 * as a report of the visit. The lines come from `useRawReport` and the photos from
 * `usePhotoReport`; `useVisitReport` puts both together with the settings of the menu for the
 * checks. An answer comes back as the changed fields, which `change` merges into its line.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultRow } from '@/components/form/fault';
import { Card } from '@/components/view/Card';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { Questions } from '@/inputs/Questions';
import type { Question } from '@/inputs/question';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { useRawReport } from '@/storage/rawReports/useRawReport';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { asksToSend } from '../../kit/rules/usual';
import { type Form, type FormLine, type FormSettings, isComplete, photoTypeOf, questionsOf } from './form';

/**
 * The question comes last, so that it is asked about a form that lacks nothing.
 */
const checks = [isComplete, asksToSend('Thông báo', 'Có', 'Không')];

/** A form of a store visit whose lines the server defines. */
export function MarketVisit({ navigation }: ScreenProps) {
  // Half the height is left free below the last card, 400 for a window of 800, so that this card
  // can be scrolled up.
  const { height } = useWindowDimensions();
  const { photos = [], load: readPhotos, take } = usePhotoReport();
  const { rows, error, isSent, edit, load, send } = useRawReport<FormLine>();
  const report = useVisitReport<Form>({
    isSent,
    // The photos are loaded again here, because `photos` holds only those of the last render.
    // Without readable settings no line needs a photo.
    read: async ({ menu }) => ({
      rows: rows ?? [],
      photos: await readPhotos(),
      settings: recordIn<FormSettings>(menu.reportItem) ?? {},
    }),
    checks,
    send: () => send(),
  });

  // The line is found by its position, which is the one its card was drawn with.
  const change = (lineIndex: number, values: Partial<FormLine>) =>
    edit((lines) => lines.map((line, index) => (index === lineIndex ? { ...line, ...values } : line)));
  // Photos belong to a line by their type alone, so lines with the same `Code` show the same
  // photos.
  const photosOf = (line: FormLine): Question<Partial<FormLine>> => {
    const photoType = photoTypeOf(line);
    const { shopId, workDate: photoDate } = report.visit;
    return {
      key: 'photos',
      kind: 'photos',
      value: photos.filter((photo) => photo.photoType === photoType),
      sources: ['camera'],
      add: () => take({ photoType }),
      showAlbum: () => navigation.navigate('AlbumPhoto', { reportId: report.menu.id, shopId, photoType, photoDate }),
    };
  };
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows} onRetry={error ? load : undefined}>
      <FormScroll contentContainerStyle={[styles.lines, { paddingBottom: height / 2 }]}>
        {rows?.map((line, index) => (
          <FaultRow key={line.Id} row={line} id="Id">
            <Card>
              <AppText role="heading" style={styles.name}>
                {line.ItemName}
              </AppText>
              <Questions
                questions={questionsOf(line, photosOf(line))}
                isOpen={report.isOpen}
                onChange={(values) => change(index, values)}
              />
            </Card>
          </FaultRow>
        ))}
      </FormScroll>
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  lines: { gap: space.m, padding: space.l },
  name: { fontWeight: '700' },
});
