import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { RequestStatus } from '../RequestStatus';
import { type LeaveKind, type LeaveParams, maternityLeave, resignation } from './kinds';
import { LeaveFields } from './LeaveFields';
import { LetterField } from './LetterField';
import { Notice } from './Notice';
import { useLeave } from './useLeave';

type Props = ScreenProps<LeaveParams | undefined>;

/** An employee asks for leave, and sees what has become of it. */
function LeaveScreen({ navigation, route: { params = {} }, kind }: Props & { kind: LeaveKind }) {
  const { light, surface } = useColors();
  const leave = useLeave(kind, params);
  const { request } = leave;
  return (
    <Page>
      <HeaderCustom title={kind.title} leftFunc={() => navigation.goBack()} />
      {leave.isLoading ? (
        <LoadingView isLoading />
      ) : (
        <>
          <FaultPlace value={leave.fault}>
            {/* After the send, the key scrolls the page back to the top. */}
            <FormScroll key={String(!request)} contentContainerStyle={styles.content}>
              {request && <RequestStatus request={request} />}
              {!request && !!params.resignConfirmNote && <Notice text={params.resignConfirmNote} />}
              <LeaveFields leave={leave} />
              <LetterField leave={leave} sample={params.resignLetterSample} />
            </FormScroll>
          </FaultPlace>
          {!isOn(request?.confirm) && (
            <View style={[styles.bar, { backgroundColor: light, borderColor: surface }]}>
              {request ? (
                <Button kind="quiet" icon="undo" title="Huỷ yêu cầu" busy={leave.isBusy} onPress={leave.withdraw} />
              ) : (
                <Button
                  icon="paper-plane"
                  title="Gửi yêu cầu"
                  busy={leave.isBusy}
                  disabled={leave.isAdding}
                  onPress={leave.send}
                />
              )}
            </View>
          )}
        </>
      )}
    </Page>
  );
}

export const EmployeeResigns = (props: Props) => <LeaveScreen {...props} kind={resignation} />;
export const EmployeeMaternityLeave = (props: Props) => <LeaveScreen {...props} kind={maternityLeave} />;

const styles = StyleSheet.create({
  content: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  bar: { padding: space.m, borderTopWidth: 1 },
});
