/** The kinds of notes that employees write around attendance. */
export const ATTENDANT = {
  /** A late check-in, an early check-out or a short visit. */
  NOTE: 'NOTE',
  /** A reason from a list. */
  SELECT: 'SELECT',
  /** Overtime hours with their reason. */
  OT: 'OT',
  /** A voluntary note before a check-in. */
  SHOPNOTE: 'SHOPNOTE',
  /** Why reports are left undone at the check-out. */
  NOTEREPORT: 'NOTEREPORT',
  /** Why the visit did not succeed. */
  KTC: 'KTC',
  /** The state of the store at the check-out. */
  NOTEKPI: 'NOTEKPI',
} as const;
