export interface OfferedUpdate {
  mandatory: boolean;
  /** What is new, in the words of the release. */
  description: string;
}

export interface UpdateHandlers {
  /** Asks the user, and returns whether to install the update. */
  offered(update: OfferedUpdate): Promise<boolean>;
  /** The package is being fetched. */
  downloading(): void;
  /** 0 to 1. */
  progress(part: number): void;
}

export interface StoreVersion {
  /** The installed version is older than the store's. */
  needed: boolean;
  version: string;
  storeUrl: string;
}
