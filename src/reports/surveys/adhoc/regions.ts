import type { ChoiceItem } from '@/components/choice/chosen';
import { listIn, recordIn } from '@/core/format/read';
import { GetDataAllRegion } from '@/storage/stores/storeRequests';

interface Region {
  itemName: string;
  provinceName: string;
  districtName?: string;
}

let tree: Partial<Record<string, unknown>> | undefined;

/** The provinces, their districts and their wards; the user has read why when there are none. */
async function regionsOf(level: 'table1' | 'table2' | 'table3'): Promise<Region[]> {
  if (!tree) {
    await GetDataAllRegion((data) => {
      tree = recordIn(data);
    });
  }
  return listIn<Region>(tree?.[level]) ?? [];
}

const named = (regions: Region[]): ChoiceItem[] => regions.map(({ itemName }) => ({ code: itemName, itemName }));

export const provinces = async () => named(await regionsOf('table1'));
export const districts = async (province: unknown) =>
  named((await regionsOf('table2')).filter(({ provinceName }) => provinceName === province));
export const wards = async (province: unknown, district: unknown) =>
  named(
    (await regionsOf('table3')).filter(
      ({ provinceName, districtName }) => provinceName === province && districtName === district,
    ),
  );
