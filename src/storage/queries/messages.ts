import { QueryStringSql, query } from '../database';
import type { messenger, Row } from '../tables';

export type Message = Row<typeof messenger>;

/** One record; its `max` is null while there is no message. */
export const getIdMaxMessenger = () => query<{ max: number | null }>('SELECT MAX(id) AS max FROM messenger');

/** The messages that the bell counts. Undefined if the database fails, so that the bell keeps its number. */
export async function getLstMessengerNotSeen() {
  const { res } = await QueryStringSql<Message>(
    "SELECT * FROM messenger WHERE IFNULL(seen, 0) = 0 AND typeReport NOT IN ('', 'Payslip')",
  );
  return res;
}

/** The payslips, the latest first. */
export const getLstMessengerPayslip = () =>
  query<Message>("SELECT * FROM messenger WHERE typeReport = 'Payslip' ORDER BY id DESC");

export const updateMessenger = (id: number) => query('UPDATE messenger SET seen = 1 WHERE id = ?', [id]);
