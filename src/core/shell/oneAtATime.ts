/** Lets calls share a run: a call during a run waits for the end of that run. A run that fails is only logged. */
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
