import { type Check, type Checks, online, runChecks, type Stop } from '@/core/checks/checks';
import { getListUpload_MarketPrice } from '@/storage/prices/marketPrices';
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

const notEntered: Stop = {
  text: 'Bạn chưa nhập giá của đối thủ. Vui lòng nhập giá của đối thủ trước khi gửi báo cáo.',
  title: 'Chú ý',
};

/** The report on all brands starts each price from 0. Such prices are complete, but nobody has entered them. */
const notAllAreZero: Check<PriceFacts> = ({ items, fields }) =>
  !items.some((item) => fields.some(({ displayType }) => Number(item[displayType]) > 0)) && notEntered;

export const checksOfOthers: Checks<PriceFacts> = [allAreThere, notAllAreZero, isOnline, sureToSend];

/** One price in the visit is enough, even if it comes from the other report. */
const someAreThere: Check<PriceFacts> = async ({ visit, fields }) => {
  const rows = await getListUpload_MarketPrice(visit);
  return !rows.some((row) => isEntered(row, fields)) && notEntered;
};

/** The user sees what is missing and can send the report anyway. */
const gapsAreSeen: Check<PriceFacts> = async (facts) => {
  const maySend = () => runChecks([someAreThere, isOnline], facts);
  return !(await showProgress({ brands: progressOf(facts), maySend })) && {};
};

export const checksOfSome: Checks<PriceFacts> = [gapsAreSeen, sureToSend];
