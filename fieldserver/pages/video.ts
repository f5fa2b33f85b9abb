import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Context } from 'hono';

/**
 * Returns the film of the training videos, or the part that a player asks for. Players can't jump within a reply that
 * has the whole film.
 */
export function trainingVideo(context: Context) {
  const video = readFileSync(join(import.meta.dirname, '../data/training.mp4'));
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header('Range') ?? '') ?? [];
  const headers = { 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes' };
  if (!first) return context.body(video, 200, headers);
  const from = Number(first);
  const to = Math.min(Number(last || video.length), video.length - 1);
  const part = { ...headers, 'Content-Range': `bytes ${from}-${to}/${video.length}` };
  return context.body(video.subarray(from, to + 1), 206, part);
}
