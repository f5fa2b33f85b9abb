import { alertToast } from '@/core/overlay/toasts';
import { type ApiReply, isAccepted } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { files } from '@/platform/files';
import { uuid } from '@/platform/uuid';

export interface PickedDocument {
  name: string;
  uri: string;
}

export interface SentDocument {
  /** Where the server keeps it. */
  filePath: string;
  /** The address that was given. */
  fileUri: string;
}

const documentFile: Endpoint<ApiReply> = {
  method: 'POST',
  address: 'upload/uploadfile',
  failure: (error) => {
    throw error;
  },
};

/**
 * Sends picked documents one after another, and calls one of the two. The first that fails ends it; `false` as the
 * failure callback keeps the message away.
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
  try {
    for (const { name, uri } of documents) {
      // Picked names may hold anything; only the kind of file is taken from them.
      const FileName = `${uuid()}${/\.[a-z0-9]+$/i.exec(name)?.[0] ?? ''}`;
      const body = { FileData: await contentOf(uri, `cache:${FileName}`), FileName };
      const reply = await request(documentFile, { headers: { Year, Month, fileType }, body });
      if (!isAccepted(documentFile, reply)) return void (typeof failure === 'function' && failure());
      sent.push({ filePath: reply.messager ?? '', fileUri: uri });
    }
  } catch (error) {
    if (typeof failure !== 'boolean') alertToast(`Xảy ra lỗi khi gửi file : ${error}`);
    return void (typeof failure === 'function' && failure());
  }
  await success?.(sent);
}

/** Reads a picked document through a copy, since what a picker gives is not always a file. */
async function contentOf(uri: string, copy: string) {
  await files.keep(uri, copy).catch(() => files.keep(decodeURI(uri), copy));
  return files.read(copy).finally(() => files.remove(copy));
}
