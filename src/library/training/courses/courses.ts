import { isMainAddress } from '@/core/request/hosts';
import { addressWithIdentity, shortTrainingPage } from '@/core/request/identity';
import type { TrainingItem } from '@/storage/library/courses';

export const positionOf = ({ positionName }: TrainingItem) => positionName || 'NONE';

/** The positions that there are courses for, in the order of the courses. */
export const positionsOf = (courses: readonly TrainingItem[]) => [...new Set(courses.map(positionOf))];

/** The links of a course. Those of the training site get data about the user and the store, others must not have it. */
export async function linksOf(course: TrainingItem, shopId: number | null | undefined) {
  const identify = async (link: string | null) =>
    link && isMainAddress(link)
      ? addressWithIdentity(link, {
          joiner: '',
          record: (user) => ({
            ...shortTrainingPage.record(user),
            LoginIDForRP: course.trainerCode,
            CoachingID: course.shopId || shopId,
          }),
        })
      : (link ?? '');
  return {
    LinkTraining: await identify(course.linkTraining),
    LinkResult: await identify(course.linkResult),
    LinkEvaluate: await identify(course.linkEvaluate),
  };
}
