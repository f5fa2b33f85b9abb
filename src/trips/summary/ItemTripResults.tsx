import type { ComponentType } from 'react';
import { type TripKind, useTripKind } from '../model/kinds';
import * as editions from './editions';
import { type SummaryProps, TripSummary } from './TripSummary';

const summary = (edition: editions.SummaryEdition) => (props: SummaryProps) => (
  <TripSummary {...props} edition={edition} />
);

export const ViewResultDefault = summary(editions.standard);
export const ViewResultTRKMultiple = summary(editions.throughProvinces);
export const ViewResultNolwen = summary(editions.nolwen);
export const ViewResultHalbrin = summary(editions.halbrin);
export const ViewResultTovrin = summary(editions.tovrin);
export const ViewResultJorvek = summary(editions.jorvek);
export const ViewResultKembly = ViewResultJorvek;
export const ViewResultNRL = summary(editions.myrro);
export const ViewResultBellun = summary(editions.bellun);
export const ViewResultGarvo = summary(editions.plx);
export const ViewResultLumora = summary(editions.lumora);
export const ViewResultWendal = summary(editions.wendal);

const byProvinces = (props: SummaryProps) =>
  props.tripResult.provinceList?.length ? <ViewResultTRKMultiple {...props} /> : <ViewResultDefault {...props} />;

const summaries: Partial<Record<TripKind, ComponentType<SummaryProps>>> = {
  gln: byProvinces,
  glnSR: byProvinces,
  glnSUP: byProvinces,
  nolwen: ViewResultNolwen,
  halbrin: ViewResultHalbrin,
  tovrin: ViewResultTovrin,
  jorvek: ViewResultJorvek,
  kembly: ViewResultKembly,
  myrro: ViewResultNRL,
  bellun: ViewResultBellun,
  plx: ViewResultGarvo,
  lumora: ViewResultLumora,
  wendal: ViewResultWendal,
};

/** The summary of a trip before it is sent, in the variant for this edition. */
export function ItemTripResults(props: SummaryProps) {
  const ViewResult = summaries[useTripKind()] ?? ViewResultDefault;
  return <ViewResult {...props} />;
}
