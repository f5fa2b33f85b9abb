/** The tabs of the home with the groups that see them. */
const tabs = {
  statistics: { title: 'Thông kê', groups: 'pm' },
  followed: { title: 'Follow Daily', groups: 'sup,leader' },
  stores: { title: 'Hôm nay', groups: 'asm,pg,mer,leader' },
  functions: { title: 'Chức năng', groups: undefined },
};

export type RoleTab = keyof typeof tabs;

/** What an employee of a group sees: a code counts wherever it is a part of the text, and who has none sees all. */
export const tabsOf = (groupType: string | null | undefined) =>
  Object.entries(tabs).flatMap(([key, { title, groups }]) =>
    groups?.includes(String(groupType ?? '').toLowerCase()) === false ? [] : { key: key as RoleTab, title },
  );
