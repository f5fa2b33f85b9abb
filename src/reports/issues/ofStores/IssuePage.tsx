import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { Navigation } from '@/core/navigation/navigation';
import type { IssueBoard } from './useIssues';

interface Props {
  navigation: Navigation;
  issues: IssueBoard;
  /** Opens the form for a new issue. */
  onAdd?: () => void;
  /** False hides the issues, for example while they load again. */
  children: ReactNode;
}

/** The page of a list of issues. The list can't be used while it loads or an issue is being sent. */
export function IssuePage({ navigation, issues, onAdd, children }: Props) {
  const { title, isLoaded, isLoading, busy, reload } = issues;
  const isWaiting = isLoading || busy;
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={() => navigation.goBack()}
        iconRight="plus"
        rightFunc={isLoaded && !isWaiting && onAdd}
      />
      {isLoaded && children && (
        <View pointerEvents={isWaiting ? 'none' : 'auto'} style={styles.list}>
          {children}
        </View>
      )}
      {isWaiting && <LoadingView isLoading title={isLoading ? 'Đang tải dữ liệu...' : 'Đang gửi...'} />}
      {!isLoaded && !isLoading && <EmptyState text="Chưa tải được dữ liệu" onRetry={reload} />}
    </Page>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
