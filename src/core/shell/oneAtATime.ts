/** Who calls while a run is going on waits for the end of that one. A run that fails is only logged. */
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
