import type { PopMenu } from '@/storage/materials/materials';

/** The pages that a tile opens get the tile. */
export interface PopParams {
  popMenu: Partial<PopMenu>;
}

export const titleOf = ({ popMenu }: PopParams) => popMenu.wareHouseName || popMenu.menuName;
