// What a press on a row of the menu opens, in homes that differ from `menuRule`.
import { removeVietnameseTones } from '@/core/format/text';
import { menuPage, shortTrainingPage } from '@/core/request/identity';
import { type MenuRule, menuRule } from '@/menus/menuRule';

export const dunmaroRule: MenuRule = { ...menuRule, training: shortTrainingPage, trainingRoute: undefined };

export const functionRule: MenuRule = {
  ...menuRule,
  // The photo library would take the row for its filter.
  paramsOf: (menuitem) => (menuitem.pageName === 'gallary' ? undefined : { menuitem }),
};

export const zephRule: MenuRule = {
  ...functionRule,
  isTraining: ({ reportItem }) => !!reportItem?.includes('trainee'),
  isAlwaysCurrent: true,
};

export const velmarRule: MenuRule = { ...functionRule, isTraining: () => false, isAlwaysCurrent: true };

/** Web pages open on the screen that `pageName` names, and get the employee's name without tone marks. */
export const glnRule: MenuRule = {
  ...functionRule,
  pageRoute: ({ pageName }) => pageName,
  webPage({ id }) {
    const page = menuPage(id ?? 0);
    return {
      ...page,
      record({ employee, ...user }) {
        const employeeName = employee.employeeName && removeVietnameseTones(employee.employeeName);
        return page.record({ ...user, employee: { ...employee, employeeName } });
      },
    };
  },
};

/** For Volna, Dravo and Bellun. Only pages with "appShare" in their address get the user's data. */
export const volnaRule: MenuRule = {
  ...functionRule,
  isWebPage: ({ reportItem, pageName }) => !!reportItem?.includes('http') && !!pageName?.includes('webview'),
  webPage: (row) => (row.reportItem?.includes('appShare') ? menuRule.webPage(row) : undefined),
};
