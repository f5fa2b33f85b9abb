import { isOn, recordIn } from '@/core/format/read';
import { keptLogs, logUntilTaken } from '@/core/messages/keptLogs';
import type { DocumentItem } from '@/storage/library/documents';

/** The kind of log that videos have. */
export const videoLog = 5;
const viewed = 'LOG_VIEW';

export const isViewed = ({ IsViewVideo }: DocumentItem) => isOn(IsViewVideo ?? 0);

/** Marks a video as viewed: in the library at once, on the server as soon as it can be reached. */
export function noteView(video: DocumentItem) {
  video.IsViewVideo = 1;
  void logUntilTaken({ logType: videoLog, logValue: JSON.stringify(video), logMess: viewed });
}

/** Loads videos, and marks those as viewed whose log has not been sent yet. */
export async function withViews(load: () => Promise<DocumentItem[]>): Promise<DocumentItem[]> {
  const logs = (await keptLogs()).filter(({ logMess }) => logMess === viewed);
  const files = logs.map(({ logValue }) => recordIn<DocumentItem>(logValue)?.FilePath);
  const videos = await load();
  for (const video of videos) if (video.FilePath && files.includes(video.FilePath)) video.IsViewVideo = 1;
  return videos;
}
