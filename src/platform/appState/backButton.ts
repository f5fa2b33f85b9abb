type Handler = () => boolean;

const handlers: Handler[] = [];

export function onBackButton(handler: Handler) {
  handlers.unshift(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
  };
}

/** Asks the latest handler first, as the phone does; answers whether one took the press. */
export const pressBack = () => handlers.some((handler) => handler());
