import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

export default [
  flow('audit items keep their answers through a refusal and a sign-out, and are sent once', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    server.fail('download/audititem', 'offline', 1);
    await openReport(page, 231);
    await press(page, 'Thử lại');
    await page.getByLabel('Tên quản lý cửa hàng').fill('Chị Lan');
    await page.getByLabel('Lượt khách trong ngày').fill('1200');
    equal(await page.getByLabel('Lượt khách trong ngày').inputValue(), '1,200');
    await press(page, 'Mặt tiền');
    await press(page, 'Lối đi chính');
    await press(page, 'Có');
    await press(page, 'Có');
    await shot('open');

    server.fail('upload/uploadraw', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByRole('alert').waitFor();
    await shot('refused');

    await press(page, 'Quay lại');
    await press(page, 'Menu');
    await press(page, 'Đăng xuất');
    await answer(page, 'Có');
    await page.getByPlaceholder('Mật khẩu').waitFor();
    await signIn(stage);
    await openReport(page, 231);
    equal(await page.getByLabel('Tên quản lý cửa hàng').inputValue(), 'Chị Lan');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByRole('button', { name: 'Gửi', exact: true }).waitFor({ state: 'detached' });
    const [sent] = bodies(stage, 'upload/uploadraw').slice(-1);
    deepEqual(
      JSON.parse(sent?.jsonData ?? '').map(({ posmValue }: { posmValue: unknown }) => posmValue),
      ['Chị Lan', 1200, 'AISLE', null, null],
    );
    equal(await page.getByLabel('Tên quản lý cửa hàng').isEditable(), false);
    await shot('sent');
  }),

  flow('numbers of a configured list are required, kept, and locked once they are sent', async (stage) => {
    const { page, server, shot } = stage;
    const numbers = page.getByLabel('SL');
    await signIn(stage);
    await openReport(page, 232);
    await numbers.first().fill('12');
    await press(page, 'Gửi');
    await page.getByText('Ban phải nhập đầy đủ thông tin bắt buộc: Khách đã tư vấn').waitFor();
    await numbers.nth(1).fill('5');
    await press(page, 'Công cụ');
    await shot('tools');
    await press(page, 'Cập nhật dữ liệu');
    await page.reload();
    await openReport(page, 232);
    server.fail('upload/uploadraw', 'offline', 1);
    for (const text of ['Lỗi gửi', 'Đã gửi']) {
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText(text, { exact: true }).waitFor();
    }
    const [sent] = bodies(stage, 'upload/uploadraw').slice(-1);
    deepEqual(
      JSON.parse(sent?.jsonData ?? '').map(({ numberValue }: { numberValue: unknown }) => numberValue),
      [12, 5, null],
    );
    await page.reload();
    await openReport(page, 232);
    equal(await numbers.first().isEditable(), false);
    equal(await page.getByRole('button', { name: /Gửi|Công cụ/ }).count(), 0);
    await shot('sent');
  }),

  flow('a brand has a shelf and a promoter or not, and the report says only what was answered', async (stage) => {
    const { page, shot } = stage;
    const cell = (name: string) => page.getByRole('group', { name });
    await signIn(stage);
    await openReport(page, 233);
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa làm báo cáo.').waitFor();
    const [first = ''] = await page
      .getByRole('group')
      .first()
      .getAttribute('aria-label')
      .then((name) => name?.split(':') ?? []);
    await cell(`${first}: Quầy kệ`).getByRole('radio', { name: 'Có' }).tap();
    await cell(`${first}: Quầy kệ`).getByRole('radio', { name: 'Không' }).tap();
    await cell(`${first}: PG`).getByRole('radio', { name: 'Có' }).tap();
    await shot('open');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    const [sent] = bodies(stage, 'upload/uploadraw');
    deepEqual(
      JSON.parse(sent?.jsonData ?? '').map((row: Record<string, unknown>) => [
        row.competitorName,
        row.shelfvalue,
        row.pgvalue,
      ]),
      [[first, 0, 1]],
    );
    await shot('sent');
  }),

  flow('numbers that only the server keeps are not left unsent by accident, and go again', async (stage) => {
    const { page, server, shot } = stage;
    const numbers = page.getByLabel('SL');
    await signIn(stage);
    await openReport(page, 234);
    await numbers.first().fill('3');
    await shot('open');
    server.fail('upload/uploadraw', 'refuse', 1);
    await press(page, 'Quay lại');
    await answer(page, 'Đồng ý');
    await answer(page, 'Có');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    equal(await numbers.first().inputValue(), '3');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await numbers.nth(1).fill('1');
    await press(page, 'Quay lại');
    await answer(page, 'Đồng ý');
    await answer(page, 'Có');
    await numbers.first().waitFor({ state: 'detached' });
    const sent = bodies(stage, 'upload/uploadraw').map(({ jsonData = '' }) => JSON.parse(jsonData));
    deepEqual(
      sent
        .at(-1)
        ?.slice(0, 3)
        .map((row: Record<string, unknown>) => [row.inputValue, row.typeAction, row.isParent]),
      [
        [3, 'UPDATE', true],
        [1, 'UPDATE', false],
        [null, 'UPDATE', true],
      ],
    );
  }),

  flow(
    'a questionnaire is answered group by group, refused while a question is open, and shows what was sent',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await openReport(page, 235);
      await press(page, 'Tủ lạnh');
      await press(page, 'Tivi');
      await page.getByPlaceholder('Nhập model').fill('QX55');
      await press(page, 'Giá tốt');
      await press(page, 'Được tư vấn');
      await press(page, 'Gửi');
      await page.getByText('Bạn chưa hoàn thành khảo sát').waitFor();
      await page.getByRole('textbox').nth(1).fill('0900');
      await press(page, '-- Chọn --');
      await press(page, 'Bạn bè');
      await shot('open');
      server.fail('upload/survey', 'refuse', 1);
      for (const text of ['Chưa gửi được dữ liệu', 'Đã gửi dữ liệu']) {
        await press(page, 'Gửi');
        await answer(page, 'Ok');
        await page.getByText(text).waitFor();
      }
      const [sent] = bodies(stage, 'upload/survey').slice(-1);
      deepEqual(
        JSON.parse(sent?.Details ?? '').map(({ FieldText }: { FieldText: string }) => FieldText),
        ['1', 'NULL', 'QX55', '1', 'NULL', '1', '0900', '2'],
      );

      await page.getByRole('tab', { name: 'Khách không mua' }).tap();
      await press(page, 'Chọn ngày');
      await press(page, 'Áp dụng');
      await page.getByRole('button', { name: /^2027-/ }).waitFor();
      await shot('day');
      await page.getByRole('tab', { name: 'Kết quả' }).tap();
      await page.getByText('Model: Tivi').waitFor();
      await shot('results');
    },
  ),
];
