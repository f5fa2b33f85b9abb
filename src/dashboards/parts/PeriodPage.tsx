import type { ReactNode } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { Navigation } from '@/core/navigation/navigation';
import type { usePeriodData } from '@/core/view/usePeriodData';

type Of<Period, Data> = ReturnType<typeof usePeriodData<Period, Data>>;

interface Props<Period, Data> {
  navigation: Navigation;
  title: string | null | undefined;
  of: Of<Period, Data>;
  /** Asks for another period. */
  choose: Parameters<Of<Period, Data>['choose']>[0];
  icon?: 'calendar-alt' | 'search';
  busyText?: string;
  /** Stays while another period loads. */
  top?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** A screen with the server's data of a period, which the user can change with the button in the header. */
export const PeriodPage = <Period, Data>({
  navigation,
  title,
  of,
  choose,
  icon = 'calendar-alt',
  busyText = 'Đang cập nhật dữ liệu',
  top,
  children,
}: Props<Period, Data>) => (
  <Page>
    <HeaderCustom
      title={title}
      leftFunc={navigation.goBack}
      iconRight={icon}
      rightFunc={() => void of.choose(choose)}
    />
    {top}
    <PeriodBody of={of} busyText={busyText}>
      {children}
    </PeriodBody>
  </Page>
);
