/**
 * Files of the application, by path: 'Photo/a.jpg' is in the documents folder, 'cache:a.pdf' in the cache. Contents are
 * Base64 texts.
 */
export interface Files {
  write(path: string, base64: string): Promise<void>;
  read(path: string): Promise<string>;
  copy(from: string, to: string): Promise<void>;
  /** Nothing happens when there is no such file. */
  remove(path: string): Promise<void>;
  exists(path: string): Promise<boolean>;
  /** Names of the files in a folder, without its subfolders; empty if there is no such folder. */
  list(folder: string): Promise<string[]>;
  /** Bytes; 0 when there is no such file. */
  size(path: string): Promise<number>;
  /**
   * An address that an image view can show. In the browser it is valid until the file changes or the page is reloaded.
   */
  url(path: string): Promise<string>;
  /** Reads the file at an address that a picker returned, as Base64. */
  readPicked(address: string): Promise<string>;
  /** Saves what a picker or the camera returned (a file, blob or data address) under a path of the application. */
  keep(address: string, path: string): Promise<void>;
  /** Fetches an address into a file. */
  download(address: string, path: string, headers?: Record<string, string>): Promise<void>;
}
