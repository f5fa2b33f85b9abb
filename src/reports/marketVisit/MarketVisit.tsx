/*
 * Loads the rows of a report and its photos, shows a Line for each row, and sends the rows after a
 * check and a question to the user. Edits go through useRawReport and photos through
 * usePhotoReport, and the two meet in the photo counts and in the check before sending. The status
 * from reportStatus decides both whether the lines can be edited and what the send button is like.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { runChecks } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useColors } from '@/core/state/store';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { useRawReport } from '@/storage/reports/useRawReport';
import { reportStatus, sendButton } from '@/storage/visits/reportStatus';
import { space } from '@/Themes/tokens';
import { type FormLine, type FormSettings, isComplete, photoTypeOf } from './form';
import { Line } from './Line';

const question = ['Thông báo', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?'] as const;

/** A form of a store visit whose lines the server defines. */
export function MarketVisit({ navigation }: ScreenProps) {
  const { backgroundContent } = useColors();
  const { height } = useWindowDimensions();
  const { menu, visit, photos = [], load: loadPhotos, take } = usePhotoReport();
  const { shopId, workDate } = visit;
  // Until the stored report is known, isSent counts as true, so the form is not taken for an
  // unsent one while it loads.
  const { rows, error, isSent = true, busy, edit, load, send } = useRawReport<FormLine>();
  const status = reportStatus({ isSent, workDate });

  // Merges the values into the line at this index and passes the other lines on as the same
  // objects. The index must therefore be the one in rows, not in a filtered or sorted copy.
  const change = (place: number, values: Partial<FormLine>) =>
    edit((lines) => lines.map((line, index) => (index === place ? { ...line, ...values } : line)));
  // The album gets the same photoTypeOf(line) as the camera and the counter, so the three agree on
  // which photos belong to the line.
  const showAlbum = (line: FormLine) =>
    navigation.navigate('AlbumPhoto', {
      reportId: menu.id,
      shopId,
      photoType: photoTypeOf(line),
      photoDate: workDate,
    });
  const submit = async () => {
    // Without readable settings the record is empty, isCheckImage is off, and no photos are
    // demanded.
    const settings = recordIn<FormSettings>(menu.reportItem) ?? {};
    // The photos are loaded again here instead of taken from the last render, so the check counts
    // what is there at this moment. With isCheckImage 1 and limitPhoto 3, a line that asks for
    // photos and has two of them stops the sending with (2/3).
    const form = { lines: rows ?? [], photos: await loadPhotos(), settings };
    if (!(await runChecks([isComplete], form)) || !(await confirm(...question))) return;
    // Reached only after the check has passed and the user has agreed. An empty reply shows no
    // toast here, and a reply with a status other than 200 shows its text as an error.
    const reply = await send();
    if (reply) (statusOf(reply) === 200 ? ToastSuccess : ToastError)(textOf(reply));
  };

  return (
    <View style={[styles.page, { backgroundColor: backgroundContent }]}>
      <HeaderCustom
        title={menu.menuNameVN}
        leftFunc={() => navigation.goBack()}
        disabled={busy}
        {...(!error && sendButton(status, () => void submit()))}
      />
      <LoadingView isLoading={!rows || busy} title="Đang cập nhật dữ liệu" />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.lines, { paddingBottom: height / 2 }]}
      >
        {!!error && <EmptyState text="Chưa tải được báo cáo" onRetry={load} />}
        {rows?.map((line, place) => (
          <Line
            key={line.Id}
            line={line}
            isOpen={status === 'open'}
            photoCount={photos.filter(({ photoType }) => photoType === photoTypeOf(line)).length}
            onChange={(values) => change(place, values)}
            onShoot={() => take({ photoType: photoTypeOf(line) })}
            onAlbum={() => showAlbum(line)}
          />
        ))}
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, lines: { gap: space.m, padding: space.l } });
