import { pickOne } from '@/components/pick/PickSheet';
import { phrase } from '@/core/format/text';
import { MessageInfo } from '@/core/overlay/dialogs';
import { existAuditDisplayResult } from '@/storage/audits/programmes/answers';
import { existAuditData, type Programme } from '@/storage/audits/programmes/programmes';
import { getPOSM } from '@/storage/queries/posm';
import { getAllProductList } from '@/storage/queries/productLists';
import type { AuditRow } from './rows';
import type { GroupVariant } from './variants';

interface Choice {
  id: number | null;
  name: string | null;
}

/**
 * Lets the user pick an item to add to a group of a programme. If the programme already has it, the user is told and
 * picks again. Undefined if the user picks nothing.
 */
export async function pickAddition(
  { adding }: GroupVariant,
  programme: Programme,
  group: string,
  workId: number | null,
): Promise<Partial<AuditRow> | undefined> {
  const rows: Choice[] = (await (adding.isOfProducts(group) ? getAllProductList('') : getPOSM(''))) as Choice[];
  const refusalOf = async ({ id, name }: Choice) => {
    if ((await existAuditDisplayResult(workId, programme.id, id, group)).length) {
      return phrase`${adding.called(group)} này bạn đã thêm rồi ( ${name} )`;
    }
    const own = await existAuditData(programme.id, name ?? '', group);
    return own.length > 0 && phrase`Danh sách sản phẩm ban đầu đã có sẵn sản phẩm này rồi ( ${name} )`;
  };
  const ask = () => pickOne({ title: group, searchFor: 'Nhập sản phẩm cần tìm.', rows, id: 'id', name: 'name' });
  for (let picked = await ask(); picked; ) {
    const { id, name } = picked;
    const refusal = await refusalOf(picked);
    if (!refusal) return { itemId: id, kpi4: id, kpi4Name: name, target: -1, upload: 0, ...adding.first };
    const next = ask();
    MessageInfo(refusal);
    picked = await next;
  }
}
