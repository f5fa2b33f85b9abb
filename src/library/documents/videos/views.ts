import { isOn, recordIn } from '@/core/format/read';
import { keptLogs, logUntilTaken } from '@/core/messages/keptLogs';
import type { DocumentItem } from '@/storage/library/documents';

/** The kind of log that videos have. */
export const videoLog = 5;
const viewed = 'LOG_VIEW';

export const isViewed = ({ IsViewVideo }: DocumentItem) => isOn(IsViewVideo ?? 0);

/** The employee has seen a video: its record in the library knows it at once, the server as soon as it can be told. */
export function noteView(video: DocumentItem) {
  video.IsViewVideo = 1;
  void logUntilTaken({ logType: videoLog, logValue: JSON.stringify(video), logMess: viewed });
}

/** Marks the videos whose view the server has not been told yet. */
export async function withViews(load: () => Promise<DocumentItem[]>): Promise<DocumentItem[]> {
  const logs = (await keptLogs()).filter(({ logMess }) => logMess === viewed);
  const files = logs.map(({ logValue }) => recordIn<DocumentItem>(logValue)?.FilePath);
  const videos = await load();
  for (const video of videos) if (video.FilePath && files.includes(video.FilePath)) video.IsViewVideo = 1;
  return videos;
}
