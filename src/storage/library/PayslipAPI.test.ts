import { PayslipAPI } from './PayslipAPI';

beforeEach(() => jest.spyOn(console, 'log').mockReturnValue());

test.each([
  [{ statusId: 200, data: [{ id: 1 }] }, [{ id: 1 }]],
  [{ statusId: 200 }, []],
  [{ data: [] }, []],
  [{ Message: 'An error has occurred.' }, undefined],
  [{ statusId: 500, data: [] }, undefined],
])('%j has the payslips %j', async (reply, payslips) => {
  globalThis.fetch = async () => Response.json(reply);
  expect(await PayslipAPI.GetPayslip().catch(() => undefined)).toEqual(payslips);
});
