import type { PopMenu } from '@/storage/materials/materials';

/** The parameters of the pages that a tile opens. */
export interface PopParams {
  popMenu: Partial<PopMenu>;
}

export const titleOf = ({ popMenu }: PopParams) => popMenu.wareHouseName || popMenu.menuName;
