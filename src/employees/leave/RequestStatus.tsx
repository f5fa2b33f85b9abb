import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { ResignRequest } from '@/storage/employee/Employee';
import { font } from '@/Themes/tokens';
import { isPending, statusOf } from './statuses';

interface Props {
  request: ResignRequest;
}

/** The status of a request, in its colour. */
export function Status({ request }: Props) {
  const colors = useColors();
  const { tabName, color } = statusOf(request);
  const ink = readable(colors[color], colors.light);
  return (
    <AppText style={{ fontSize: font.title, fontWeight: '700', color: ink }}>
      {request.confirmContent || tabName}
    </AppText>
  );
}

const moment = (time: string | null | undefined) => dayjs(time ?? null).format('YYYY-MM-DD HH:mm');

/** When the request was sent and decided. */
export function Times({ request }: Props) {
  const { greylight } = useColors();
  const style = { fontSize: font.small, color: greylight };
  return (
    <>
      <AppText style={style}>{phrase`Gửi lúc : ${moment(request.createdDate)}`}</AppText>
      {!isPending(request) && (
        <AppText style={style}>{phrase`${statusOf(request).tabName} lúc : ${moment(request.confirmDate)}`}</AppText>
      )}
    </>
  );
}

/** The status of the employee's own request. */
export const RequestStatus = ({ request }: Props) => (
  <Card>
    <Status request={request} />
    {!!request.confirmNote && <AppText>{phrase`Quản lí ghi chú : ${request.confirmNote}`}</AppText>}
    <Times request={request} />
  </Card>
);
