import { agrees, type Checks } from '@/core/checks/checks';
import { groupDataByKey } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { checkNetwork } from '@/core/network/network';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSettings } from '@/photos/report/groups';
import { enoughPhotos, firstShort, photosBySettings } from '../../kit/rules/photos';
import { has, someRow } from '../../kit/rules/rows';

/** A number to enter. The settings name the fields by which rows are grouped and labelled. */
export interface NumberRow extends Record<string, unknown> {
  id: number;
  g1?: string | null;
  g2?: string | null;
  itemName?: string | null;
  inputValue?: number | null;
  /** 1: the number has no plus and minus buttons. */
  upload?: number | null;
}

export interface NumberSettings extends PhotoSettings {
  group1?: string;
  name1?: string;
  /** On: each group has a tab instead of a heading. */
  isViewTab?: number | string | null;
  isUseTakePhoto?: number | string | null;
}

export interface Facts {
  rows: readonly NumberRow[];
  photos: readonly PhotoInfo[];
  settings: NumberSettings;
}

const warning = (text: string) => ({ text, title: 'Chú ý', by: 'info' as const });

export const checks: Checks<Facts> = [
  someRow(({ inputValue }) => has(inputValue), warning('Bạn chưa nhập dữ liệu báo cáo!')),
  enoughPhotos(
    ({ settings }) =>
      isOn(settings.isUseTakePhoto) ? photosBySettings({ ...settings, image: settings.image || 0 }) : [],
    firstShort,
  ),
  async () => !(await checkNetwork()) && warning('Vui lòng kiểm tra lại kết nối mạng, Sau đó gửi lại dữ liệu'),
  agrees('Gửi dự liệu lên hệ thống', 'Bạn có muốn gửi dữ liệu đã nhập như bên dưới không ?', 'Có', 'Không'),
];

/** The rows as they are sent, with the server's `typeAction` and a mark on the first row of each group. */
export const withAction = (rows: readonly NumberRow[], key: string, typeAction: unknown) =>
  groupDataByKey({ arr: rows.map((row) => ({ ...row, typeAction }) as NumberRow), key }).arr;
