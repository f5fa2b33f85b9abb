import { type Check, type Checks, online, runChecks } from '@/core/checks/checks';
import { asksToSend } from '../../kit/rules/usual';
import { isComplete, isEntered, type PriceFacts, progressOf } from './amounts';
import { showProgress } from './ProgressSheet';

const isOnline = online('info', undefined, 'Chú ý');
const sureToSend = asksToSend('Chú ý', 'Có', 'Không');

const allAreThere: Check<PriceFacts> = (facts) => {
  const brands = progressOf(facts);
  return !brands.every(isComplete) && { next: () => showProgress({ brands }) };
};

export const checksOfAll: Checks<PriceFacts> = [allAreThere, isOnline, sureToSend];

/** The other report may have made every price 0, and has the own brand's. */
const someAreThere: Check<PriceFacts> = ({ items, fields }) =>
  !items.some((item) => isEntered(item, fields)) && {
    text: 'Bạn chưa nhập giá của đối thủ. Vui lòng nhập giá của đối thủ trước khi gửi báo cáo.',
    title: 'Chú ý',
  };

/** The user sees what is missing, and may send all the same. */
const gapsAreSeen: Check<PriceFacts> = async (facts) => {
  const maySend = () => runChecks([someAreThere, isOnline], facts);
  return !(await showProgress({ brands: progressOf(facts), maySend })) && {};
};

/** For the prices of other brands, which may have gaps or not. */
export const checksOfOthers = (mayHaveGaps: boolean): Checks<PriceFacts> =>
  mayHaveGaps ? [gapsAreSeen, sureToSend] : [allAreThere, someAreThere, isOnline, sureToSend];
