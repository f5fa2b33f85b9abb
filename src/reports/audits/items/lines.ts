import type { ChoiceItem } from '@/components/choice/chosen';
import { typedNumber } from '@/components/number/rules';
import { groupDataByKey } from '@/core/format/lists';
import { formatNumber } from '@/core/format/numbers';
import { type Flag, isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { Question } from '@/inputs/question';

/** An item that the server asks about. Its other members are sent back unchanged. */
export interface AuditLine {
  groupId: number | null;
  /** 1: a text, 2: a number, 3: one of the options. */
  kpI1: Flag;
  productNameVN: string | null;
  /** Replaces the usual placeholder of the input. */
  unit?: string | null;
  /** The answer: the text, the number, or the name of the option. */
  posmValue?: string | number | null;
  /** The options as a JSON text. */
  listItem?: string | null;
  /** 1: sent. */
  upload?: Flag;
}

interface Option {
  ItemId: number;
  ItemName: string | null;
  ItemNameVN: string;
  isCheck?: boolean | null;
}

const items: Endpoint<ApiReply | null> = { address: 'download/audititem', failure: null };

/** The items of a store, with a mark on the first of each group. Undefined if the request fails. */
export async function GetListAudit(shopId: number | null | undefined): Promise<AuditLine[] | undefined> {
  const reply = await request(items, { headers: { shopId } });
  if (statusOf(reply) !== 200) return;
  return groupDataByKey({ arr: listIn<AuditLine>(reply?.data), key: 'groupId' }).arr;
}

export const isSent = ({ upload }: AuditLine) => isOn(upload);

const ofText = ({ productNameVN, posmValue, unit }: AuditLine) => ({
  kind: 'text' as const,
  value: posmValue,
  placeholder: unit ?? phrase`Nhập ${productNameVN}`,
  write: (text: string) => ({ posmValue: text || null }),
});

const ofNumber = ({ posmValue, unit }: AuditLine) => ({
  kind: 'number' as const,
  value: formatNumber(posmValue, ','),
  placeholder: unit ?? 'Số lượng',
  write: (text: string) => ({ posmValue: typedNumber(text) }),
});

function ofOptions({ listItem }: AuditLine) {
  const options = listIn<Option>(listItem) ?? [];
  const choices = options.map(({ ItemId, ItemNameVN }) => ({ code: ItemId, itemName: ItemNameVN }));
  return {
    kind: 'choice' as const,
    choices,
    value: choices.filter((_, index) => options[index]?.isCheck),
    write: ({ code }: ChoiceItem) => {
      const next = options.map((option) => ({ ...option, isCheck: option.ItemId === code && !option.isCheck }));
      return { listItem: JSON.stringify(next), posmValue: next.find(({ isCheck }) => isCheck)?.ItemName ?? null };
    },
  };
}

const kinds = [ofText, ofNumber, ofOptions];

/** Undefined for an item of an unknown kind. */
export function questionOf(line: AuditLine, key: number): Question<Partial<AuditLine>> | undefined {
  const asked = kinds[Number(line.kpI1) - 1]?.(line);
  return asked && { key, label: line.productNameVN, ...asked };
}
