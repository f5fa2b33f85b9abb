import { type Checks, online } from '@/core/checks/checks';
import { type Flag, isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { Question } from '@/inputs/question';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { type Ids, idsOf } from '@/storage/visitRows/ids';
import { eachRow } from '../../../kit/rules/rows';
import { sureToSend } from '../../../kit/rules/usual';
import type { Facts } from '../checks';

export interface SurveySettings {
  /** The ids of the report's trackings. */
  TrackingId?: string;
  /** On: each tracking of `idCheckItem` needs an answer. */
  isCheckItem?: Flag;
  idCheckItem?: string;
  /** On: each question of the trackings of `idCheckAll` needs an answer. */
  isCheckAll?: Flag;
  idCheckAll?: string;
}

/** An item as a question. A second press on the chosen answer removes it. */
export function questionOf({ refName, itemValues, textValue }: ItemOfVisit): Question<Pick<ItemOfVisit, 'textValue'>> {
  const names = listIn<{ ItemName?: unknown }>(itemValues)?.map(({ ItemName }) => String(ItemName ?? '')) ?? [];
  const choices = names.map((itemName) => ({ itemName, code: itemName }));
  return {
    kind: 'choice',
    key: 'textValue',
    label: refName,
    choices,
    value: choices.filter(({ code }) => code === textValue),
    write: ({ itemName }) => ({ textValue: itemName === textValue ? '' : itemName }),
  };
}

const isAmong = ({ trackingId }: ItemOfVisit, ids: Ids) => idsOf(ids).includes(Number(trackingId));
const unanswered = (what: string) => ({ by: 'info', title: 'Chú ý', text: `Chưa trả lời ${what}` }) as const;

/** What is tested before a survey is sent. */
export const checksOf = ({ isCheckItem, idCheckItem, isCheckAll, idCheckAll }: SurveySettings): Checks<Facts> => [
  online('info', 'Vui lòng kiểm tra lại kết nối mạng và thử lại', 'Chú ý'),
  isOn(isCheckItem) &&
    eachRow<Facts>(
      (row, { rows }) =>
        isAmong(row, idCheckItem) &&
        !rows.some(({ trackingId, textValue }) => trackingId === row.trackingId && textValue) &&
        unanswered(row.trackingName ?? ''),
    ),
  isOn(isCheckAll) &&
    eachRow<Facts>(
      (row) =>
        isAmong(row, idCheckAll) &&
        !row.textValue && {
          ...unanswered(phrase`${row.trackingName}: ${row.refName}`),
          at: { field: 'textValue' },
        },
    ),
  sureToSend,
];
