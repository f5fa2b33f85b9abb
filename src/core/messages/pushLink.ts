import type { PushData } from '@/platform/push/types';
import { navigationRef } from '../navigation/navigation';
import { isMainAddress } from '../request/hosts';
import { addressWithIdentity, messagePage, shortTrainingPage } from '../request/identity';

interface Options {
  /** What a message without a link opens: the list of messages, or nothing. */
  withoutLink?: 'list' | 'nothing';
  /** The page does not learn who the user is, as some homes want it. */
  anonymous?: true;
}

/** Opens what a push message leads to: a web page, a screen by its route, or the list of messages. */
export async function openPushLink(data: PushData = {}, { withoutLink = 'list', anonymous }: Options = {}) {
  const link = linkOf(data.hyperLinks);
  if (!link) {
    if (withoutLink === 'list') navigationRef.navigate('ManageNotify', { messengerId: Number(data.messengerId ?? 0) });
    return;
  }
  if (!link.includes('http')) return navigationRef.navigate(link);
  navigationRef.navigate('WebView', {
    link: anonymous ? link : await pageOf(link),
    titlePage: 'Trình duyệt',
  });
}

/** A message's link; the server also writes "null" for none. */
export const linkOf = (hyperLinks: string | null | undefined) => (hyperLinks === 'null' ? '' : (hyperLinks ?? ''));

function pageOf(link: string) {
  const isTraining = link.includes('trainee') && isMainAddress(link);
  return addressWithIdentity(link, isTraining ? shortTrainingPage : messagePage(''));
}
