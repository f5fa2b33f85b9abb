/**
 * An address as it may be shown: without its parameters and the user's identity, a Base64 text of a JSON record that
 * some addresses carry in their path.
 */
export const shownAddress = (address: string) => address.split(/[?#]|eyJ/)[0] ?? '';
