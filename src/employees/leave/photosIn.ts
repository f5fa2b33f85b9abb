import { listIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import type { ResignRequest } from '@/storage/employee/Employee';

/** The photographed letters of a request. The server gives them no ids, so they are numbered. */
export const photosIn = ({ photo }: ResignRequest) =>
  (listIn<{ photo: string }>(photo) ?? []).map(({ photo: photoPath }, id) => ({ id, photoPath }) as PhotoInfo);
