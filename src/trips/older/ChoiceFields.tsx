import { chooseOption } from '@/components/pick/OptionSheet';
import { pickOne } from '@/components/pick/PickSheet';
import { ToastError } from '@/core/overlay/toasts';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { getMasterlist } from '@/storage/queries/masterLists';
import { GetListRegions } from '@/storage/trips/trips';
import type { TripRequest } from './request';

interface Props {
  request: TripRequest;
  onChange: (values: Partial<TripRequest>) => void;
}

const ends = {
  from: { label: 'Từ nơi công tác', hint: 'Tỉnh đi', name: 'provinceFromVN', code: 'provinceFromCode' },
  to: { label: 'Đến nơi công tác', hint: 'Tỉnh đến', name: 'provinceToVN', code: 'provinceToCode' },
} as const;

export interface RegionItem {
  provinceCode: string;
  provinceName: string;
}

interface ProvinceProps extends Props {
  end: keyof typeof ends;
  /** Undefined until they are loaded. */
  provinces: readonly RegionItem[] | undefined;
}

/** The province in which a trip begins, or ends. */
export function ProvinceField({ end, provinces, request, onChange }: ProvinceProps) {
  const { label, hint, name, code } = ends[end];
  const choose = async () => {
    // If the provinces aren't there yet, this loads them again, so that the user is told why it fails.
    const rows = provinces ?? (await GetListRegions<RegionItem>());
    const chosen = await pickOne({
      title: label,
      rows,
      id: 'provinceCode',
      name: 'provinceName',
      chosen: [request[code]],
    });
    if (chosen) onChange({ [name]: chosen.provinceName, [code]: chosen.provinceCode });
  };
  return (
    <Labelled name={name} label={label} answer={request[name]}>
      <ChosenField label={label} text={request[name]} hint={hint} isOpen onPress={choose} />
    </Labelled>
  );
}

const lists = {
  distances: {
    label: 'Số km của chuyến đi',
    code: 'WorkingScheduleKM',
    none: 'Chưa có dữ liệu km',
    name: 'typeKm',
    info: 'typeKmInfo',
  },
  rooms: {
    label: 'Số lượng người/phòng',
    code: 'PeopleInRoom',
    none: 'Chưa có dữ liệu người/phòng',
    name: 'typePeople',
    info: 'typePeopleInfo',
  },
} as const;

/** The field for an item of a list that the server configures. */
export function ListField({ list, request, onChange }: Props & { list: keyof typeof lists }) {
  const { label, code, none, name, info } = lists[list];
  const choose = async () => {
    const rows = await getMasterlist(code);
    if (!rows.length) return ToastError(none);
    const chosen = await chooseOption({
      title: label,
      options: rows.map((row) => ({ id: row.name ?? '', name: row.name ?? '' })),
      chosen: [request[name]],
    });
    const row = rows.find((one) => chosen !== undefined && one.name === chosen);
    if (row) onChange({ [name]: row.name, [info]: row });
  };
  return (
    <Labelled name={name} label={label} answer={request[name]}>
      <ChosenField label={label} text={request[name]} hint="-- Chọn --" isOpen onPress={choose} />
    </Labelled>
  );
}
