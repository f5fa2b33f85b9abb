import { groupedBy } from '@/core/format/lists';
import type { TripDay } from '../model/days';

/** A store that is planned for a day. */
export interface PlanVisitRow {
  auditDate: TripDay;
  shopName: string | null;
  address: string | null;
}

/** The kilometres of a day. In the plan, they come before the first store of the day. */
export interface PlanDayKm {
  auditDateKM: TripDay;
  numberKm: number | null | undefined;
}

/** The plan as the server takes it: each day with its kilometres, and the stores in their order. */
export function mapItemWorkingPlan(visits: readonly PlanVisitRow[], km: Record<TripDay, number | null>) {
  const days = new Set<TripDay>();
  return visits.flatMap((visit): (PlanDayKm | PlanVisitRow)[] => {
    const { auditDate } = visit;
    if (days.has(auditDate)) return [visit];
    days.add(auditDate);
    return [{ auditDateKM: auditDate, numberKm: km[auditDate] }, visit];
  });
}

/** The stores by their day. */
export const daysOfPlan = (visits: readonly PlanVisitRow[]) => [...groupedBy(visits, 'auditDate')];
