/** What the system opens for a page: the telephone, mail and maps. */
const forSystem = /^(tel|mailto|geo|maps):/i;

/**
 * Decides what happens to an address that a page wants to open. Only web pages load, and other applications open only
 * after a press.
 */
export function answerTo(address: string, isPressed: boolean): 'load' | 'system' | 'nothing' {
  if (/^(https?:|about:(blank|srcdoc)$)/i.test(address)) return 'load';
  return isPressed && forSystem.test(address) ? 'system' : 'nothing';
}
