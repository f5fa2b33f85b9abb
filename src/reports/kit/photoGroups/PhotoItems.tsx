import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { PhotoGroupReport } from './PhotoGroupReport';
import { PhotoGroups } from './PhotoGroups';
import { type GroupParams, useGroups } from './useGroups';

interface Props extends ScreenProps<(GroupParams & { hideIcon?: boolean }) | undefined> {
  /** False inside another report. */
  usedHeader?: boolean;
}

/**
 * Photos that are taken group by group: a report of its own, or a part of another one, which then sends them. With
 * `hideIcon` that report has opened them as a screen.
 */
export function PhotoItems({ navigation, route, usedHeader = true }: Props) {
  const { hideIcon, ...params } = route.params ?? {};
  const Shown = hideIcon ? OpenedGroups : usedHeader ? PhotoGroupReport : InnerGroups;
  // When the report's status changes, for example after a send, its photos open anew.
  return <Shown key={String(params.Status)} navigation={navigation} params={params} />;
}

type InnerProps = Pick<Props, 'navigation'> & { params: GroupParams };

const InnerGroups = ({ params }: InnerProps) => <PhotoGroups {...useGroups(params)} />;

function OpenedGroups({ navigation, params }: InnerProps) {
  const groups = useGroups(params);
  return (
    <Page>
      <HeaderCustom title={groups.report.menu.menuNameVN} leftFunc={() => navigation.goBack()} />
      <PhotoGroups {...groups} />
    </Page>
  );
}
