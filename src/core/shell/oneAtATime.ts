/** A call during a run starts no other one, but waits for its end. A run that fails is only logged. */
export function oneAtATime(run: () => Promise<unknown>): () => Promise<void> {
  let running: Promise<void> | undefined;
  return () => {
    running ??= run()
      .then(
        () => undefined,
        (error) => console.log(`${run.name}: ${error}`),
      )
      .finally(() => {
        running = undefined;
      });
    return running;
  };
}
