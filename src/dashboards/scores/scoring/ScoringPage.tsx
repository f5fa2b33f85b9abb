import type { ReactNode } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PeriodBody } from '@/components/period/PeriodBody';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { Checklist, Scoring } from './useScoring';

interface Props {
  navigation: Navigation;
  scoring: Scoring;
  children: (checklist: Checklist) => ReactNode;
}

/** A screen with a checklist. The buttons in its header choose the employee and send the scores. */
export function ScoringPage({ navigation, scoring, children }: Props) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        leftFunc={navigation.goBack}
        iconMiddle="poll-h"
        middleFunc={scoring.choose}
        iconRight="cloud-upload-alt"
        rightFunc={scoring.send}
        disabled={!scoring.canSend}
        busy={scoring.busy}
      />
      <PeriodBody of={scoring.checklist} busyText="Đang cập nhật dữ liệu">
        {children}
      </PeriodBody>
    </Page>
  );
}

/** Shown instead of a checklist without groups. */
export const NoChecklist = ({ of }: { of: Checklist }) => (
  <EmptyState text={of.employee ? 'Không có dữ liệu' : 'Chưa chọn nhân viên'} />
);
