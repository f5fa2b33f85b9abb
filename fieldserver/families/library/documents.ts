import { type DemoVideo, documentGroups, documentsOfStore, videosSeen } from '../../data/library.ts';
import { type Call, found, get } from '../../request.ts';
import { usageLogs } from '../messages.ts';

/** The videos, with a mark on those that the employee has seen. */
function videosFor({ state, employee }: Pick<Call, 'state' | 'employee'>) {
  const views = usageLogs(state)
    .all()
    .filter(({ employeeId, logMess }) => employeeId === employee.employeeId && logMess === 'LOG_VIEW');
  return videosSeen(views.map(({ logValue }) => (JSON.parse(logValue) as DemoVideo).VideoId));
}

export const storeDocumentsOf = ({ body, world }: Call<{ shopId: number }>) =>
  found(documentsOfStore(world.stores.find(({ shopId }) => shopId === body.shopId)?.shopName ?? ''));

export const documentsRequests = [
  get('document/getlist', (call) => found(documentGroups(call.base, videosFor(call)))),
  get('document/documentbytype', (call) =>
    found(call.header('docType') === 'VIDEO' ? [{ dataStore: JSON.stringify(videosFor(call)) }] : []),
  ),
];
