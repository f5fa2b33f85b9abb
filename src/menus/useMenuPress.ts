import { useBrowser } from '@/components/browser/useBrowser';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { type MenuRule, menuRule, pageOf } from './menuRule';

/** Opens the rows of a menu. The menu draws `browser`, in which web pages show. */
export function useMenuPress(navigation: Navigation, rule: MenuRule = menuRule) {
  const dispatch = useAppDispatch();
  const { show, browser } = useBrowser();
  const [, run] = useBusy();

  const open = async (row: MenuItem) => {
    if (rule.mayOpen && !(await rule.mayOpen(row))) return;
    if (rule.isAlwaysCurrent) await dispatch(AppCreateAction.SetKpiInfo(row));
    const target = await pageOf(row, rule);
    if (target?.route) return navigation.navigate(target.route, target.page);
    if (target) return show(target.page);
    if (!row.pageName) return;
    await dispatch(AppCreateAction.SetKpiInfo(row));
    navigation.navigate(row.pageName, rule.paramsOf(row));
  };

  return { press: (row: MenuItem) => run(() => open(row)), browser };
}
