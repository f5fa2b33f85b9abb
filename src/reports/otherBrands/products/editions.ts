import type { ModelRules } from './checks';

// The rules of the reports on models of other brands.

export const usual: ModelRules = {
  least: { priceValue: 1000, netValue: 1000, fsmValue: 1000 },
  isBonusTested: true,
  added: 'Số lượng sản phẩm đã thêm phải lớn hơn 0.',
};

export const ferrox: ModelRules = {
  least: { priceValue: 10_000, netValue: 10_000, fsmValue: 1000 },
  isBonusTested: true,
  added: 'Số lượng sản đã phẩm thêm phải lớn hơn 0.',
};

export const myr: ModelRules = { least: { priceValue: 10_000, netValue: 1000, fsmValue: 1000 } };
