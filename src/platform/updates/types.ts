export interface UpdateHandlers {
  /** A new package is being fetched. */
  downloading(): void;
  /** 0 to 1. */
  progress(part: number): void;
}

export interface StoreVersion {
  needed: boolean;
  version: string;
  storeUrl: string;
}
