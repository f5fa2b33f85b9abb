/** What a database operation returns instead of throwing. */
export type Answer<Result> = { res: Result; err?: undefined } | { err: Error; res?: undefined };

export async function answer<Result>(work: () => Promise<Result>): Promise<Answer<Result>> {
  try {
    return { res: await work() };
  } catch (error) {
    return { err: error instanceof Error ? error : new Error(String(error)) };
  }
}
