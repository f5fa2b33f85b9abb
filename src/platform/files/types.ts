/**
 * Files of the application, by path: 'Photo/a.jpg' lies in the documents folder, 'cache:a.pdf' in the cache.
 * Contents travel as Base64.
 */
export interface Files {
  write(path: string, base64: string): Promise<void>;
  read(path: string): Promise<string>;
  copy(from: string, to: string): Promise<void>;
  /** Nothing happens when there is no such file. */
  remove(path: string): Promise<void>;
  exists(path: string): Promise<boolean>;
  /** Names of the files of a folder, without its folders; empty when there is no such folder. */
  list(folder: string): Promise<string[]>;
  /** Bytes; 0 when there is no such file. */
  size(path: string): Promise<number>;
  /** An address that an image view shows; in the browser good until the page is reloaded. */
  url(path: string): Promise<string>;
  /** All that lies at an address that a picker gave, as Base64. */
  readPicked(address: string): Promise<string>;
  /** Copies what a picker or the camera gave (a file, blob or data address) to a path of ours. */
  keep(address: string, path: string): Promise<void>;
  /** Fetches an address into a file. */
  download(address: string, path: string, headers?: Record<string, string>): Promise<void>;
}
