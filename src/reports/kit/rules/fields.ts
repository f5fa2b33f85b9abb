import type { AmountRule, Limits } from '@/components/number/rules';
import { type ListInput, limitsOf } from './entries';

// Rules for a number, checked when the user leaves its field.

const odd = { text: 'Nhập số tiền không được lẻ!', title: 'lỗi' };

/** The usual rule for money. An empty field counts as too low. `least` is the minimum as the user reads it. */
export function moneyRule({ min = 1000, step = min }: Limits = {}, least: number | string = min): AmountRule {
  const low = { text: `Nhập số tiền không được nhỏ hơn ${least}!`, title: 'Lỗi' };
  return { min, step, texts: { low, odd, empty: low } };
}

/** The rule for a number that the settings ask for, with its own name and limits. */
export function inputRule(input: ListInput): AmountRule {
  const limits = limitsOf(input);
  const say = (text: string) => ({ text: `Nhập ${input.name} không được ${text}!`, title: 'Lỗi' });
  const low = say(`nhỏ hơn ${limits.min}`);
  const texts = { low, odd, high: say(`lớn hơn ${limits.max}`), empty: low };
  return { ...limits, step: limits.min || 1, texts };
}
