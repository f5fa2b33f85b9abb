/** The tabs of the home with the groups that see them. */
const tabs = {
  statistics: { title: 'Thông kê', groups: 'pm' },
  followed: { title: 'Follow Daily', groups: 'sup,leader' },
  stores: { title: 'Hôm nay', groups: 'asm,pg,mer,leader' },
  functions: { title: 'Chức năng', groups: undefined },
};

export type RoleTab = keyof typeof tabs;

/** The tabs that a group sees. Its code may be any part of `groups`, and an employee without a group sees all tabs. */
export const tabsOf = (groupType: string | null | undefined) =>
  Object.entries(tabs).flatMap(([key, { title, groups }]) =>
    groups?.includes(String(groupType ?? '').toLowerCase()) === false ? [] : { key: key as RoleTab, title },
  );
