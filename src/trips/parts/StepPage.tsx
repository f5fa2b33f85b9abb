import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { useWayBack } from '@/core/navigation/leaving';
import { TapShield } from '@/core/overlay/TapShield';
import { space } from '@/Themes/tokens';

const steps = {
  places: { title: 'Địa điểm công tác', iconLeft: 'times', iconRight: 'arrow-right', titleRight: 'Tiếp' },
  costs: { title: 'Chi phí', iconLeft: 'chevron-left', iconRight: 'arrow-right', titleRight: 'Tiếp' },
  result: { title: 'Tóm tắt chuyến đi', iconLeft: 'chevron-left', iconRight: 'paper-plane', titleRight: 'Gửi' },
} as const;

interface Props {
  step: keyof typeof steps;
  /** Replaces the title of the step. */
  title?: string;
  /** Highlights the title, because something is wrong. */
  isHighLight?: boolean;
  subTitle?: string;
  /** Something is still running, so the user can't go on yet. */
  busy?: boolean;
  onBack: () => unknown;
  onForward: () => unknown;
  children: ReactNode;
}

/** The page of a wizard step: a header with the buttons back and forward, and the fields. */
export function StepPage({ step, title = steps[step].title, onBack, onForward, children, ...head }: Props) {
  useWayBack(true, onBack);
  return (
    <Page>
      <HeaderCustom
        {...steps[step]}
        {...head}
        title={title}
        leftFunc={() => void onBack()}
        rightFunc={() => void onForward()}
      />
      <FormScroll contentContainerStyle={styles.fields}>{children}</FormScroll>
      <TapShield />
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.l, padding: space.l, paddingBottom: space.xxl } });
