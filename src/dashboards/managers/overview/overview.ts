/*
 * Turns market rows into arrays of four cells: name, target, actual value and percentage. The row
 * itself and the periods in its JSON use different field names, so each has its own function, and
 * both end in `cells`, which applies the same defaults.
 */
import { isValid } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import type { Cell } from '../../parts/FigureTable';

export interface MarketOverviewRow {
  /** The name of the figure. Rows with the same name open together. */
  type?: string | null;
  unit?: string | null;
  targetValue?: Cell;
  actualValue?: Cell;
  percentText?: string | null;
  /** 0: of the whole market. */
  provinceCode?: Cell;
  /** JSON: the figures by period. */
  dataDetails?: string | null;
}

interface MarketOverviewDetail {
  RTime?: string | null;
  TargetValue?: Cell;
  ActualValue?: Cell;
  PercentText?: string | null;
  Unit?: string | null;
}

/**
 * The unit is appended even to a defaulted 0: an invalid target with unit '%' gives '0%'. The
 * percentage gets no unit, as its text is used unchanged.
 */
const cells = (name: Cell, target: Cell, actual: Cell, percent: Cell, unit: Cell) => [
  name,
  ...[target, actual].map((value) => `${isValid(value) ? value : 0}${unit ?? ''}`),
  isValid(percent) ? percent : '-',
];

export const cellsOf = ({ type, targetValue, actualValue, percentText, unit }: MarketOverviewRow) =>
  cells(type, targetValue, actualValue, percentText, unit);

export const detailCells = ({ dataDetails }: MarketOverviewRow) =>
  (listIn<MarketOverviewDetail>(dataDetails) ?? []).map(({ RTime, TargetValue, ActualValue, PercentText, Unit }) =>
    cells(RTime, TargetValue, ActualValue, PercentText, Unit),
  );
