/** Small secret texts, protected by the phone. */
export interface Secrets {
  get(name: string): Promise<string | null>;
  /** `whileLocked`: the secret can also be read while the phone is locked. */
  set(name: string, value: string, options?: { whileLocked?: boolean }): Promise<void>;
  remove(name: string): Promise<void>;
}
