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
  ['near the end of a month the running one is open', limited, [20270105, { dayCheck: 5 }], false],
  ['the server opens all months', limited, [20261231, { isCreateInMonth: 1 }], false],
  ['the menu opens old ones in some editions', reopened, [20261231, { isAllowOldMonth: 1 }], false],
  ['old ones are closed if the menu does not open them', reopened, [20261231], old],
  ['the menu opens no old ones in others', limited, [20261231, { isAllowOldMonth: 1 }], old],
  ['no money is left', limited, [20270201, { checkLimit: 1 }], spent],
  ['some money is left', limited, [20270201, { checkLimit: 1, remaining: 5 }], false],
  ['the standard edition does not look ahead', standard, [20270201, { dayCheck: 5 }], false],
  [
    'the standard edition does not check the money that is left',
    standard,
    [20270105, { dayCheck: 5, checkLimit: 1 }],
    current,
  ],
  ['employees who do not sell may plan the running month', openMonth, [20270105], false],
  ['employees who do not sell may not plan an old month', openMonth, [20261231, { isCreateInMonth: 1 }], old],
  ['employees who do not sell need money that is left', openMonth, [20270105, { checkLimit: 1 }], spent],
])('%s', (_, { refusalOfNew }, [day, more], refusal) => expect(refusalOfNew(wish(day, more))).toBe(refusal));

test('a trip that was already made is refused in a closed month', () => {
  expect(limited.refusalOfPlus?.(wish(20261231), true)).toBe(old);
  expect(reopened.refusalOfPlus?.(wish(20261231, { isAllowOldMonth: 1 }), true)).toBe(false);
  expect(standard.refusalOfPlus?.(wish(20261231), false)).toBe(false);
  expect(standard.refusalOfPlus?.(wish(20260105), true)).toBe('Vui lòng thêm chuyến đi trong tháng 01-2027');
});
