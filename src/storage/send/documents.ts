import { reasonOf } from '@/core/format/text';
import { MessageInfo } from '@/core/overlay/dialogs';
import { alertToast } from '@/core/overlay/toasts';
import { type ApiReply, isAccepted, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { holding } from '@/core/view/unsaved';
import type { PickedPdf } from '@/platform/documents/types';
import { files } from '@/platform/files';
import { uuid } from '@/platform/uuid';

interface PickedDocument {
  name: string;
  uri: string;
}

interface SentDocument {
  /** The path of the document on the server. */
  filePath: string;
  /** The `uri` of the picked document. */
  fileUri: string;
}

const failed = (reason: unknown): ApiReply => ({ statusId: 0, messager: String(reason) });
const documentFile: Endpoint<ApiReply> = { method: 'POST', address: 'upload/uploadfile', failure: failed };

/**
 * Sends picked documents one after another, up to the first failure. Then calls `success` or `failure`. A boolean in
 * place of `failure` suppresses the error message.
 */
export async function uploadFilePDF(
  documents: PickedDocument[],
  Year: number | string,
  Month: number | string,
  success: ((sent: SentDocument[]) => unknown) | null | undefined,
  failure: (() => unknown) | boolean | null | undefined,
  fileType: string,
): Promise<void> {
  const sent: SentDocument[] = [];
  for (const { name, uri } of documents) {
    const reply = await holding(send(name, uri, { Year, Month, fileType })).catch((error) => failed(reasonOf(error)));
    const filePath = textOf(reply);
    // Without a path nobody can find the document again, so it does not count as sent.
    if (isAccepted(documentFile, reply) && filePath) {
      sent.push({ filePath, fileUri: uri });
      continue;
    }
    if (!statusOf(reply) && typeof failure !== 'boolean') alertToast(`Xảy ra lỗi khi gửi file : ${textOf(reply)}`);
    if (typeof failure === 'function') await failure();
    return;
  }
  await success?.(sent);
}

/**
 * Sends PDFs for a month and returns each with its path on the server. If one fails, the user is told and none is
 * returned.
 */
export async function sendPdfs(
  picked: PickedPdf[],
  { year, month }: { year: number; month: number },
  fileType: string,
) {
  let sent: SentDocument[] = [];
  const take = (all: SentDocument[]) => {
    sent = all;
  };
  const tell = () => MessageInfo('Lỗi khi gửi tệp tin lên hệ thống, vui lòng thử lại sau!');
  await uploadFilePDF(picked, year, month, take, tell, fileType);
  return picked.flatMap((pdf) => {
    const filePath = sent.find(({ fileUri }) => fileUri === pdf.uri)?.filePath;
    return filePath ? { ...pdf, filePath } : [];
  });
}

async function send(name: string, uri: string, headers: Record<string, string | number>) {
  // A picked name may hold anything; only the kind of the file is taken from it.
  const FileName = uuid() + (/\.[a-z0-9]+$/i.exec(name)?.[0] ?? '');
  return request(documentFile, { headers, body: { FileData: await contentOf(uri), FileName } });
}

async function contentOf(uri: string) {
  const content = await files.readPicked(uri).catch(() => files.readPicked(decodeURI(uri)));
  if (!content) throw new Error('Tệp tin trống');
  return content;
}
