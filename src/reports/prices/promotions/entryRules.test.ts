/*
 * Checks which message stops the promotion form, for several editions, entries, settings and photo
 * counts. Each case loads the rules afresh for its edition, lays its changes over an entry that
 * passes, and compares the text of the first stop, or undefined when nothing stops it.
 */
import { firstStop } from '@/core/checks/checks';
import { glnApp, ravenelApp, sorvelApp } from '@/editions/config';

/**
 * A type alone, so it does not load the rules before an edition is set.
 */
type Rules = typeof import('./entryRules');

/** The rules in the build of an edition. */
function rulesOf(edition: string): Rules {
  let rules: Rules | undefined;
  // The rules pick their edition while the module loads. The variable must therefore be set before
  // `require`, and the isolated registry keeps a copy loaded for another edition from being
  // reused.
  jest.isolateModules(() => {
    process.env.EXPO_PUBLIC_EDITION = edition;
    rules = require('./entryRules');
  });
  return rules as Rules;
}

/**
 * Passes the rules that hold in 'demo' without settings. Both days are the same, which shows that
 * a period of one day is allowed.
 */
const right = { competitorId: 1, categoryId: 2, fromDate: 20270105, toDate: 20270105 };

// The blanks in the titles matter: 'G i ả m' has 7 characters but 4 without blanks, so it is too
// short. For `ravenelApp` blanks count, so 'Giảm ' has 5 and passes, and the empty content is what
// stops the form.
test.each<[edition: string, entry: object, settings: object, photos: number, told: string | undefined]>([
  ['demo', {}, {}, 0, undefined],
  ['demo', { competitorId: null }, {}, 0, 'Bạn chưa chọn hãng'],
  ['demo', { categoryId: null }, {}, 0, 'Bạn chưa chọn ngành hàng'],
  [sorvelApp, { categoryId: null }, {}, 0, undefined],
  ['demo', { toDate: 20270104 }, {}, 0, 'Vui lòng chọn (từ ngày) sau (đến ngày)'],
  ['demo', {}, { isCheckTitle: '1' }, 0, 'Vui lòng không để trống tựa đề chương trình.'],
  ['demo', { titlePromotion: 'G i ả m' }, { isCheckTitle: 1 }, 0, 'Tựa đề chương trình ngắn, nhập ít nhất 5 ký tự'],
  ['demo', { titlePromotion: 'Giả m giá' }, { isCheckTitle: 1 }, 0, undefined],
  ['demo', {}, { isCheckImage: 1 }, 0, 'Vui lòng chụp hình ảnh chương trình, ít nhất 1 tấm hình'],
  ['demo', {}, { isCheckImage: 1, limitPhoto: 3 }, 2, 'Vui lòng chụp hình ảnh chương trình, ít nhất 3 tấm hình'],
  [ravenelApp, { titlePromotion: 'Giảm ' }, {}, 0, 'Vui lòng không để trống nội dung.'],
  [glnApp, { content: 'Giảm ' }, {}, 0, 'Nội dung ngắn, nhập ít nhất 5 ký tự'],
])('the form in %s: %j with the settings %j and %d photos', async (edition, entry, settings, photos, told) => {
  const { entryChecks } = rulesOf(edition);
  expect((await firstStop(entryChecks, { entry: { ...right, ...entry }, settings, photos }))?.text).toBe(told);
});
