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
  /** In place of the step's own. */
  title?: string;
  /** The title tells that something is wrong. */
  isHighLight?: boolean;
  subTitle?: string;
  /** What the forward button began is on its way. */
  busy?: boolean;
  onBack: () => unknown;
  onForward: () => unknown;
  children: ReactNode;
}

/** A step of the wizard: its head with the ways back and on, and its fields. */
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
