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

/** The choices in the settings of the report, which name two years: the first to offer, and the one after the last. */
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
