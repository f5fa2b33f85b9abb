export const APPDOWNLOAD = {
  /** Replaces the menus with the server's; without an answer they stay. */
  async downloadMenu() {},
};
