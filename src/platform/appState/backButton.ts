type Handler = () => boolean;

const handlers = new Set<Handler>();

export function onBackButton(handler: Handler) {
  handlers.add(handler);
  return () => {
    handlers.delete(handler);
  };
}

/** Asks the handlers, the latest first as on a phone, until one handles the press. Returns whether one did. */
export const pressBack = () => [...handlers].reverse().some((handler) => handler());
