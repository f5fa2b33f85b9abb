import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { AppText } from '@/core/view/AppText';
import { Labelled } from '@/inputs/Labelled';
import { QuestionInput } from '@/inputs/QuestionInput';
import { font, space } from '@/Themes/tokens';
import type { StatusIssueItem } from '../issue';
import { answered, type Entry, type IssueInputField, inputsOf } from './entry';
import { InputByCode } from './InputByCode';
import { PhotoList } from './PhotoList';
import { commentQuestion, groupQuestion, noteQuestion, statusQuestion } from './questions';
import { useStatusIssueForm } from './useStatusIssueForm';
import { chooseProducts } from './ViewListProduct';

interface Payload {
  /** The issue to update; undefined for a new one. */
  issue?: StatusIssueItem;
}

/** Creates an issue, or updates one. An update can't change the group or the text. */
function ScreenCreate({ payload: { issue }, close }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const { entry, edit, choices, photos, evidence, isOpen, busy, fault, submit, cancel } = useStatusIssueForm(
    issue,
    close,
  );
  const { groups = [], states = [], products = [] } = choices.data ?? {};
  const ownGroup = issue && { GroupIssueId: issue.groupIssueId, ItemName: issue.groupIssueName };

  const put = (change: Partial<Entry>) => edit((now) => ({ ...now, ...change }));
  const answer = ({ code }: IssueInputField, value: Partial<IssueInputField>) =>
    edit((now) => answered(now, code, value));
  const choose = (input: IssueInputField) =>
    chooseProducts({
      input,
      products,
      onChange: (chosen) => answer(input, { dataSelect: JSON.stringify(chosen) }),
    });
  return (
    <View style={[styles.sheet, { height: height / 1.4 }]}>
      <View style={styles.top}>
        <AppText role="heading" style={styles.title}>
          {issue ? 'Cập nhật vấn đề' : 'Tạo vấn đề'}
        </AppText>
        <Button isSmall kind="quiet" title="Đóng" disabled={busy} onPress={cancel} />
        <Button isSmall title={issue ? 'Cập nhật' : 'Tạo vấn đề'} busy={busy} onPress={submit} />
      </View>
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.form}>
          {!choices.data && choices.isLoading && <ActivityIndicator />}
          {!choices.data && choices.hasFailed && <EmptyState text="Chưa tải được dữ liệu" onRetry={choices.reload} />}
          {issue && <QuestionInput question={statusQuestion(entry, states)} isOpen={isOpen} onChange={put} />}
          <QuestionInput
            question={groupQuestion(entry, ownGroup ? [ownGroup] : groups)}
            isOpen={isOpen && !issue}
            onChange={put}
          />
          {inputsOf(entry).length > 0 && (
            <Card>
              {inputsOf(entry).map((input) => (
                <InputByCode
                  key={input.code}
                  input={input}
                  isOpen={isOpen}
                  onChange={(value) => answer(input, value)}
                  onChoose={() => choose(input)}
                />
              ))}
            </Card>
          )}
          <QuestionInput question={noteQuestion(entry)} isOpen={isOpen && !issue} onChange={put} />
          <QuestionInput question={commentQuestion(entry)} isOpen={isOpen} onChange={put} />
          <Labelled name="photos" answer={photos.length} label={`Hình ảnh (${photos.length} Tấm)`}>
            <PhotoList photos={photos} evidence={evidence} isOpen={isOpen} />
          </Labelled>
        </FormScroll>
      </FaultPlace>
    </View>
  );
}

const show = registerSheet('createissue', ScreenCreate, { locked: true });

export const createIssue = () => void show({});
export const updateIssue = (issue: StatusIssueItem) => void show({ issue });

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l, paddingBottom: space.s },
  title: { flex: 1, fontSize: font.title, fontWeight: '700' },
  form: { gap: space.m, padding: space.l },
});
