// What earlier screens loaded for the days of a trip.
import { ask, get, rowsOf } from '@/core/request/ask';

/** Loads what is planned for each day (YYYYMMDD). Throws an error with the text for the user. */
export const GetPlanBusiness = <Row>(fromdate: string, todate: string) =>
  ask(get('workingplan/workplanbydate'), { headers: { fromdate, todate } }, rowsOf<Row>);
