import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBarCustom } from '@/components/form/ProgressBarCustom';
import type { Navigation } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import type { Audit } from './useAudit';

interface Props {
  navigation: Navigation;
  audit: Audit;
  children: ReactNode;
}

/**
 * The page of a programme. The send button stays after a send: some audits can be sent again, the others then say that
 * they are sent.
 */
export const AuditPage = ({ navigation, audit, children }: Props) => (
  <ReportPage
    navigation={navigation}
    report={audit.report}
    title={audit.programme.name}
    button={{ iconRight: 'cloud-upload-alt', rightFunc: () => void audit.report.submit() }}
    isLoading={audit.isLoading}
  >
    {audit.progress !== undefined && (
      <View style={styles.progress}>
        <AppText style={styles.text}>Đang upload hình...</AppText>
        <ProgressBarCustom viewPercent progressValue={audit.progress} />
      </View>
    )}
    {children}
  </ReportPage>
);

const styles = StyleSheet.create({
  progress: { paddingVertical: space.s, gap: space.xs },
  text: { fontSize: font.small, textAlign: 'center' },
});
