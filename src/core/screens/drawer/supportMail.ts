import { reasonOf } from '@/core/format/text';
import { Message, MessageInfo } from '@/core/overlay/dialogs';
import { AppNameBuild, email_suppport } from '@/editions/config';
import { bytesToBase64 } from '@/platform/base64';
import { files } from '@/platform/files';
import { sendMail } from '@/platform/outside';
import { GetdbId, query, Store } from '@/storage/database';

const itMailbox = 'it@quellora.example';
const body =
  '<b>Hi IT Support,</br></br>The database data export is attached </br></br></br>' +
  ` Sent from ${AppNameBuild} app </b>`;

/** Opens a mail to the support with the employee's database, for the user to send. */
export async function sendSupportMail() {
  const tables = await query(`SELECT name FROM sqlite_master WHERE type = 'table' LIMIT 1`);
  if (!tables.length) return MessageInfo('Không tìm thấy được dữ liệu');
  try {
    // Attach a copy, because the database file itself may lack the latest writes.
    const copy = `cache:${await GetdbId()}`;
    await files.write(copy, bytesToBase64(await (await Store()).export()));
    await sendMail({ to: [email_suppport], cc: [itMailbox], subject: 'Support Mail', body, attachments: [copy] });
  } catch (error) {
    const close = () => undefined;
    Message(reasonOf(error), '', close, close, 'Ok', 'Cancel');
  }
}
