/** The phone's HTTP client writes header values as UTF-8 by itself. */
export const headerText = (text: string) => text;
