/** Small text records that stay when the application ends. */
export interface KeyValue {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** The names of all records. */
  keys(): Promise<string[]>;
  clear(): Promise<void>;
}
