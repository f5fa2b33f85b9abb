type Handler = () => boolean;

const handlers = new Set<Handler>();

export function onBackButton(handler: Handler) {
  handlers.add(handler);
  return () => {
    handlers.delete(handler);
  };
}

/** Asks the latest handler first, as the phone does; answers whether one took the press. */
export const pressBack = () => [...handlers].reverse().some((handler) => handler());
