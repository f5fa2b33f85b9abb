import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Labelled } from '@/inputs/Labelled';
import { RadioAnswers } from '@/inputs/RadioAnswers';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import type { ResignRequest } from '@/storage/employee/Employee';
import { space } from '@/Themes/tokens';
import { pickDay } from '../../parts/CalendarDay';
import { dayIn } from '../../parts/days';
import { photosIn } from '../photosIn';
import { Status, Times } from '../RequestStatus';
import { isPending } from '../statuses';
import { answers, type Decision } from './decisions';

interface Props {
  request: ResignRequest;
  /** A decision is being sent. */
  isBusy: boolean;
  onChange: (changes: Decision) => void;
  onSend: () => unknown;
}

/** A resignation, and the decision on it. */
export function RequestCard({ request, isBusy, onChange, onSend }: Props) {
  const { accent } = useColors();
  const { employeeName, reasonResign, notes, isConfirm, confirmNote } = request;
  const photos = photosIn(request);
  const isOpen = isPending(request);
  const day = dayIn(request.fromDate);
  const chooseDay = async () => {
    const picked = await pickDay({ title: 'Ngày nghỉ', day });
    if (picked) onChange({ fromDate: picked.replaceAll('-', '') });
  };
  return (
    <Card style={styles.card}>
      <Status request={request} />
      <AppText style={styles.name}>{phrase`Nhân viên : ${employeeName}`}</AppText>
      <View style={styles.line}>
        <AppText style={styles.day}>{phrase`Ngày nghỉ : ${day}`}</AppText>
        {isOpen && !isBusy && <ButtonAction iconName="create" iconSize={18} iconColor={accent} onPress={chooseDay} />}
      </View>
      <AppText>{phrase`Lí do chính: ${reasonResign}`}</AppText>
      {!!notes && <AppText>{`Lí do chi tiết : ${notes}`}</AppText>}
      {photos.length > 0 && <Letters photos={photos} />}
      {isOpen && (
        <Labelled name="isConfirm" answer={isConfirm}>
          <RadioAnswers
            answers={answers}
            value={isConfirm}
            isOpen={!isBusy}
            onAnswer={(answer) => onChange({ isConfirm: answer === isConfirm ? null : answer })}
          />
        </Labelled>
      )}
      {(isOpen || !!confirmNote) && (
        <FormGroup
          name="confirmNote"
          multiline
          selectTextOnFocus
          editable={isOpen && !isBusy}
          placeholder="Nhập ghi chú..."
          value={confirmNote ?? ''}
          handleChangeForm={(text) => onChange({ confirmNote: text })}
        />
      )}
      <Times request={request} />
      {isOpen && <Button icon="paper-plane" title="Gửi" busy={isBusy} onPress={onSend} />}
    </Card>
  );
}

const tools = { isUseTool: true, useDeleteTool: false, useEditImage: false };

function Letters({ photos }: { photos: ReturnType<typeof photosIn> }) {
  const { width } = useWindowDimensions();
  const { grayLight } = useColors();
  const side = width / 4;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ gap: space.s }}
    >
      {photos.map(({ id, photoPath }) => (
        <PhotoTile
          key={id}
          photoPath={photoPath}
          onPress={() => void viewPhotos(photos, id, tools)}
          // The border is needed because a letter is as white as the card.
          style={{ width: side, height: side, borderWidth: 1, borderColor: grayLight }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m },
  name: { fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  day: { flexShrink: 1 },
});
