import { reupdateOf } from './reupdate';

test('a request names each store and each employee once', () => {
  const issue = { groupIssueId: 1, issueStatus: 2 };
  const issues = [
    { ...issue, issueId: 1, employeeId: 12, shopName: 'Vankora (Lê Lợi' },
    { ...issue, issueId: 2, employeeId: 1, shopName: 'Vankora' },
    { ...issue, issueId: 3, employeeId: 12, shopName: 'Vankora (Lê Lợi' },
  ];
  const { jsonData, messager, employeeList } = reupdateOf(issues);
  expect(messager).toBe(
    'Quản lý yêu cầu cập nhật lại vấn đề của cửa hàng: Vankora (Lê Lợi, Vankora,  Vui lòng kiểm tra lại ',
  );
  expect(employeeList).toBe('12,1,0');
  expect(JSON.parse(jsonData)[1]).toEqual({ issueId: 2, issueStatusUpdate: 2, jsonUpdate: expect.any(String) });
});
