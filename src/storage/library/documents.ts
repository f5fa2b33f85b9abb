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
  /** The address of the server that has the video, with a "/" at the end. Default: the field server. */
  HostName?: Text;
  /** JSON: its `DocumentFile`s, of which a video is the first. */
  FilePath?: Text;
  /** The percentage of a video that has to be played until it counts as viewed. With 0 or no value it never does. */
  ConditionView?: Flag;
  /** 1: the employee has seen the video. */
  IsViewVideo?: Flag;
}

export interface DocumentFile {
  FileName?: Text;
  /** The extension with its dot: ".pdf". */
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
