import { phrase } from '@/core/format/text';
import type { Cell } from '../../parts/FigureTable';

/** Planned and actual attendance. The first row also has the texts that are shown only once. */
export interface AttendantSummaryRow {
  dashboardName?: Cell;
  titleName?: Cell;
  target?: Cell;
  actual?: Cell;
  percent?: Cell;
  tValue?: Cell;
  aValue?: Cell;
  lTarget?: Cell;
  lActual?: Cell;
  descriptionTarget?: Cell;
  descriptionActual?: Cell;
}

/** The page of a row: two figures with their captions, and the values for its bar. */
export interface Plan {
  title: Cell;
  planned: readonly [figure: Cell, caption: Cell];
  done: readonly [figure: Cell, caption: Cell];
  target: Cell;
  actual: Cell;
}

export const planOf = ({ dashboardName, titleName, target, actual, lTarget, lActual }: AttendantSummaryRow): Plan => ({
  title: phrase`${dashboardName || 'Chấm công'} ${titleName}`,
  planned: [target || 0, lTarget || 'Kế hoạch'],
  done: [actual || 0, lActual || 'Thực hiện'],
  target: target || 100,
  actual: actual || 0,
});

/** For editions whose server sends the captions in `target` and `actual`, where others have the figures. */
export const captionedPlanOf = ({ dashboardName, tValue, aValue, target, actual }: AttendantSummaryRow): Plan => ({
  title: dashboardName,
  planned: [tValue, target],
  done: [aValue, actual],
  target: tValue,
  actual: aValue,
});
