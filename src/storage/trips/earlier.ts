// What earlier screens asked of the days of a trip.
import { ask, get, rowsOf } from '@/core/request/ask';

/** What is planned for each day, YYYYMMDD; it throws the text for the user when it fails. */
export const GetPlanBusiness = <Row>(fromdate: string, todate: string) =>
  ask(get('workingplan/workplanbydate'), { headers: { fromdate, todate } }, rowsOf<Row>);
