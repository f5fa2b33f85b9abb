import { type Cases, same } from '../cases';
import { uuid } from '.';

export const uuidCases: Cases = {
  'ids are random and of the usual form': async () => {
    const [one, other] = [uuid(), uuid()];
    same(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/.test(one), true);
    same(one === other, false);
  },
};
