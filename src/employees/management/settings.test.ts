import { settingsIn } from './settings';

test.each([
  ['{"isShowStoreSelect":"1","isShowConfirm":"1"}', [true, false]],
  ['{"isShowStoreSelect":1,"isShowConfirm":1}', [true, true]],
  ['{"isShow', [false, false]],
  [null, [false, false]],
])('the settings %s show the tabs %j', (reportItem, shown) => {
  const { hasStoreTab, hasApproval } = settingsIn(reportItem);
  expect([hasStoreTab, hasApproval]).toEqual(shown);
});
