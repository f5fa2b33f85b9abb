import { type HomeEdition, limited, openMonth, reopened, standard } from './rules';

const old = 'Bạn không được đăng kí tháng cũ';
const current = 'Bạn không được đăng kí tháng hiện tại';
const spent = 'Hạn mức còn lại đã hết bạn sẽ không được đăng kí';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-28T08:00') }));
afterEach(() => jest.useRealTimers());

const wish = (
  fromDate: number,
  { isCreateInMonth = 0, dayCheck = 0, checkLimit = 0, remaining = 0, isAllowOldMonth = 0 } = {},
) => ({
  fromDate,
  head: { isCreateInMonth, remaining },
  settings: { dayCheck, checkLimit, isAllowOldMonth },
});

test.each<[string, HomeEdition, Parameters<typeof wish>, string | false]>([
  ['the running month is closed', limited, [20270105], current],
  ['the next one is open', limited, [20270201], false],
  ['an old one is closed', limited, [20261231], old],
  ['near the end of a month the next one counts as running', limited, [20270201, { dayCheck: 5 }], current],
  ['and the running one no longer', limited, [20270105, { dayCheck: 5 }], false],
  ['the server opens all months', limited, [20261231, { isCreateInMonth: 1 }], false],
  ['the menu opens old ones in some editions', reopened, [20261231, { isAllowOldMonth: 1 }], false],
  ['where it does not, they are closed', reopened, [20261231], old],
  ['it opens none in others', limited, [20261231, { isAllowOldMonth: 1 }], old],
  ['nothing is left', limited, [20270201, { checkLimit: 1 }], spent],
  ['something is left', limited, [20270201, { checkLimit: 1, remaining: 5 }], false],
  ['the standard edition looks neither ahead', standard, [20270201, { dayCheck: 5 }], false],
  ['nor at what is left', standard, [20270105, { dayCheck: 5, checkLimit: 1 }], current],
  ['who does not sell plans the running month', openMonth, [20270105], false],
  ['but no old one', openMonth, [20261231, { isCreateInMonth: 1 }], old],
  ['and only with money', openMonth, [20270105, { checkLimit: 1 }], spent],
])('%s', (_, { refusalOfNew }, [day, more], refusal) => expect(refusalOfNew(wish(day, more))).toBe(refusal));

test('a trip that was made already is added in time', () => {
  expect(limited.refusalOfPlus?.(wish(20261231), true)).toBe(old);
  expect(reopened.refusalOfPlus?.(wish(20261231, { isAllowOldMonth: 1 }), true)).toBe(false);
  expect(standard.refusalOfPlus?.(wish(20261231), false)).toBe(false);
  expect(standard.refusalOfPlus?.(wish(20260105), true)).toBe('Vui lòng thêm chuyến đi trong tháng 01-2027');
});
