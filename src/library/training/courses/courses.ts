import { isMainAddress } from '@/core/request/hosts';
import { addressWithIdentity, shortTrainingPage } from '@/core/request/identity';
import type { TrainingItem } from '@/storage/library/courses';

export const positionOf = ({ positionName }: TrainingItem) => positionName || 'NONE';

/** The positions that there are courses for, in the order of the courses. */
export const positionsOf = (courses: readonly TrainingItem[]) => [...new Set(courses.map(positionOf))];

/** The pages of a course as they open for the user at a store. The key of the training site goes nowhere else. */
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
