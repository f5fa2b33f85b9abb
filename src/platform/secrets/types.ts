/** Small secret texts, protected by the phone. */
export interface Secrets {
  get(name: string): Promise<string | null>;
  /** `whileLocked`: the application needs it also while the phone is locked, as in a pocket. */
  set(name: string, value: string, options?: { whileLocked?: boolean }): Promise<void>;
  remove(name: string): Promise<void>;
}
