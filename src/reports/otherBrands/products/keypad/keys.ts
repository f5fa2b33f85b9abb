import { faultOf, type Refusal } from '@/components/number/rules';
import { inputRule } from '../../../kit/rules/fields';
import type { ModelInput } from '../inputs';

export const backspace = '_';

/**
 * Returns the number after a key press. If it is too low, it is accepted with a message, because more digits may
 * follow. If it is too high, the old number stays.
 */
export function afterKey(
  value: number | null,
  key: string,
  input: ModelInput,
): { value: number | null; say?: Refusal } {
  const digits = value ? String(value) : '';
  if (key === backspace) return { value: Number(digits.slice(0, -1)) || null };
  const next = Number(digits + key);
  const { min, max, texts } = inputRule({ ...input, min: input.min ?? 0 });
  const fault = faultOf(next, { min, max });
  return { value: fault === 'high' ? value : next, say: fault && texts[fault] };
}
