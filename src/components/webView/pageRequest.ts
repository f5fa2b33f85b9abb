/** What the system opens for a page: the telephone, mail and maps. */
const forSystem = /^(tel|mailto|geo|maps):/i;

/** What becomes of an address that a page asks for. Nothing but the web loads, and only a press leads out of the page. */
export function answerTo(address: string, isPressed: boolean): 'load' | 'system' | 'nothing' {
  if (/^(https?:|about:(blank|srcdoc)$)/i.test(address)) return 'load';
  return isPressed && forSystem.test(address) ? 'system' : 'nothing';
}
