import { type Flag, listIn } from '@/core/format/read';
import { ask, get, rowsOf } from '@/core/request/ask';

type Text = string | null;

export interface DocumentGroupItem {
  groupName: Text;
  /** "Video" for the training videos. */
  ref_Name?: Text;
  /** JSON: its `DocumentItem`s. */
  detailDocument: Text;
}

/** A document, or a video. */
export interface DocumentItem {
  DocumentName: Text;
  Description?: Text;
  GroupName?: Text;
  CreatedDate?: Text;
  /** The larger, the newer. */
  SortDate?: number | string | null;
  Updated?: Text;
  /** The server that has a video, with the closing "/"; the field server unless set. */
  HostName?: Text;
  /** JSON: its `DocumentFile`s, of which a video is the first. */
  FilePath?: Text;
  /** How much of a video has to be played, as a percentage; 0 or nothing when that does not matter. */
  ConditionView?: Flag;
  /** 1: the employee has seen the video. */
  IsViewVideo?: Flag;
}

export interface DocumentFile {
  FileName?: Text;
  /** As it ends a file's name: ".pdf". */
  FileType?: Text;
  /** A path on the server, or a whole address. */
  Url?: Text;
  /** The path of a video's picture. */
  Thumbnail?: Text;
  createDate?: Text;
}

const groups = get('document/getlist');
const byType = get('document/documentbytype');

/** The groups that everybody reads. */
export const GetListDocument = () => ask(groups, {}, rowsOf<DocumentGroupItem>);

/** The documents of a type, such as "VIDEO". */
export const GetDocument = (docType: string) =>
  ask(byType, { headers: { docType } }, (reply) => {
    const found = rowsOf<{ dataStore?: unknown }>(reply);
    return found && listIn<DocumentItem>(found[0]?.dataStore || []);
  });
