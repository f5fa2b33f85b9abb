import { StyleSheet } from 'react-native';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { AnswerRow } from './AnswerRow';
import { useQuiz } from './useQuiz';

/** The quick quiz that the server sets for the employee. */
export function ExamByEmployee({ navigation, route }: ScreenProps<{ menuitem?: MenuItem } | undefined>) {
  const menu = route.params?.menuitem;
  const { greylight } = useColors();
  const { rows, isLoading, hasNotLoaded, reload, isOpen, isFailed, busy, fault, tick, send, retake } = useQuiz(
    navigation,
    menu,
  );
  return (
    <Page>
      <HeaderCustom
        title={menu?.menuNameVN ?? 'Trắc nghiệm nhanh'}
        leftFunc={!busy && navigation.goBack}
        iconRight={retake ? 'sync' : 'cloud-upload-alt'}
        rightFunc={retake ?? send}
        busy={busy}
      />
      <LoadingView isLoading={isLoading} />
      {!isLoading && !rows.length && (
        <NoRows text="Chưa có câu hỏi" icon="question-circle" isKnown={!hasNotLoaded} onRetry={reload} />
      )}
      <FaultPlace value={fault}>
        <GroupedList
          rows={rows}
          id="place"
          renderRow={(row) => (
            <AnswerRow
              row={row}
              question={isOn(row.indexGroup) ? row.questionName : undefined}
              isRight={isFailed && isOn(row.correct)}
              isOpen={isOpen}
              onTick={(isTicked) => tick(row, isTicked)}
            />
          )}
          extraData={[isOpen, isFailed]}
          empty=""
          footer={rows.length ? <AppText style={[styles.end, { color: greylight }]}>Đã xem hết</AppText> : undefined}
        />
      </FaultPlace>
    </Page>
  );
}

const styles = StyleSheet.create({ end: { padding: space.l, fontSize: font.small, textAlign: 'center' } });
