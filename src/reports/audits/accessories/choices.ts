import type { ChoiceItem } from '@/components/choice/chosen';
import { type Flag, listIn, recordIn } from '@/core/format/read';

export interface Choices {
  vendors: ChoiceItem[];
  /** The latest first. */
  years: ChoiceItem[];
}

interface Settings {
  dataSheet: { vendor?: unknown; year?: unknown };
}

const named = (name: string | number): ChoiceItem => ({ code: name, itemName: String(name) });

/** What the settings of the report offer. The second of the two years is the first that is not offered. */
export function choicesIn(settings: unknown): Choices {
  const { vendor, year } = recordIn<Settings['dataSheet']>(recordIn<Settings>(settings)?.dataSheet) ?? {};
  const yearOf = (id: number) =>
    Number(listIn<{ id: Flag; name: Flag }>(year)?.find((entry) => Number(entry.id) === id)?.name) || 0;
  const [first, end] = [yearOf(1), yearOf(2)];
  const count = first && end > first ? end - first : 0;
  return {
    vendors: (listIn<{ nameVN: string }>(vendor) ?? []).map(({ nameVN }) => named(nameVN)),
    years: Array.from({ length: count }, (_, index) => named(end - 1 - index)),
  };
}
