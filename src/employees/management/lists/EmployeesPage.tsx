import type { ReactNode } from 'react';
import { HeaderCustom, type HeaderProps } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { useEmployees } from './useEmployees';

interface Props {
  header: HeaderProps;
  busyText: string;
  of: ReturnType<typeof useEmployees>;
  children: ReactNode;
}

/**
 * The frame of a list of employees. During a reload the old list stays, and so does what the user has entered there.
 */
export const EmployeesPage = ({ header, busyText, of: { data, isLoading, reload }, children }: Props) => (
  <Page>
    <HeaderCustom {...header} />
    <LoadingView isLoading={isLoading && !data} title={busyText} />
    {!isLoading && !data && <NoRows text="" isKnown={false} onRetry={reload} />}
    {data && children}
  </Page>
);
