/*
 * Binds one edition object to TripSummary per exported component, so callers pass only
 * SummaryProps and the choice of costs, ends and stops stays in the edition objects. The edition
 * comes after the spread props, so an edition that slipped in among the props would lose to the
 * bound one.
 */
import * as editions from './editions';
import { type SummaryProps, TripSummary } from './TripSummary';

// The summary of a trip as each edition has it.

export const ViewResultDefault = (props: SummaryProps) => <TripSummary {...props} edition={editions.standard} />;
export const ViewResultTRKMultiple = (props: SummaryProps) => (
  <TripSummary {...props} edition={editions.trevikMultiple} />
);
export const ViewResultNolwen = (props: SummaryProps) => <TripSummary {...props} edition={editions.nolwen} />;
export const ViewResultHalbrin = (props: SummaryProps) => <TripSummary {...props} edition={editions.halbrin} />;
export const ViewResultTovrin = (props: SummaryProps) => <TripSummary {...props} edition={editions.tovrin} />;
export const ViewResultJorvek = (props: SummaryProps) => <TripSummary {...props} edition={editions.jorvek} />;
/**
 * The same component, not a copy: a change to the jorvek edition shows here too, and React keeps
 * the state when one replaces the other in place.
 */
export const ViewResultKembly = ViewResultJorvek;
export const ViewResultNRL = (props: SummaryProps) => <TripSummary {...props} edition={editions.myrro} />;
export const ViewResultBellun = (props: SummaryProps) => <TripSummary {...props} edition={editions.bellun} />;
export const ViewResultGarvo = (props: SummaryProps) => <TripSummary {...props} edition={editions.garvo} />;
export const ViewResultLumora = (props: SummaryProps) => <TripSummary {...props} edition={editions.lumora} />;
export const ViewResultWendal = (props: SummaryProps) => <TripSummary {...props} edition={editions.wendal} />;
