import type { ComponentType } from 'react';
import { type TripKind, useTripKind } from '../model/kinds';
import * as summaries from './summaries';
import type { SummaryProps } from './TripSummary';

const byProvinces = (props: SummaryProps) =>
  props.tripResult.provinceList?.length ? (
    <summaries.ViewResultTRKMultiple {...props} />
  ) : (
    <summaries.ViewResultDefault {...props} />
  );

const editions: Partial<Record<TripKind, ComponentType<SummaryProps>>> = {
  gln: byProvinces,
  glnSR: byProvinces,
  glnSUP: byProvinces,
  nolwen: summaries.ViewResultNolwen,
  halbrin: summaries.ViewResultHalbrin,
  tovrin: summaries.ViewResultTovrin,
  jorvek: summaries.ViewResultJorvek,
  kembly: summaries.ViewResultKembly,
  myrro: summaries.ViewResultNRL,
  bellun: summaries.ViewResultBellun,
  plx: summaries.ViewResultGarvo,
  lumora: summaries.ViewResultLumora,
  wendal: summaries.ViewResultWendal,
};

/** The trip that is about to be sent, as the edition shows it. */
export function ItemTripResults(props: SummaryProps) {
  const ViewResult = editions[useTripKind()] ?? summaries.ViewResultDefault;
  return <ViewResult {...props} />;
}
