import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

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
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Lỗi gửi', { exact: true }).waitFor();
    // A user who leaves during the send and comes back finds the report closed.
    server.fail('upload/uploadraw', 'slow', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await press(page, 'Quay lại');
    await openReport(page, 232);
    await page.getByText('Đã gửi', { exact: true }).waitFor();
    await page.waitForTimeout(500);
    equal(await numbers.first().isEditable(), false);
    equal(await page.getByRole('button', { name: /Gửi|Công cụ/ }).count(), 0);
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

  flow('the report on shelves and promoters of the brands sends only what was answered', async (stage) => {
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

  flow('numbers that are not saved on the phone are not left unsent by accident', async (stage) => {
    const { page, server, shot } = stage;
    const numbers = page.getByLabel('SL');
    await signIn(stage);
    server.fail('download/masterdata', 'slow', 1);
    await page.reload();
    await press(page, /^Danh sách cửa hàng/);
    await openReport(page, 234);
    await numbers.first().fill('3');
    // The store list below this screen reads its stores again.
    await page.getByText('Đồng bộ cửa hàng thành công').waitFor();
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
      await page.getByRole('tab', { name: 'Khách không mua' }).tap();
      await page.reload();
      await openReport(page, 235);
      equal(await page.getByPlaceholder('Nhập model').inputValue(), 'QX55');
      await press(page, 'Giá tốt');
      await press(page, 'Được tư vấn');
      await press(page, 'Gửi');
      await page.getByText('Bạn chưa hoàn thành khảo sát').waitFor();
      await page.getByRole('textbox').nth(1).fill('0900');
      await press(page, '-- Chọn --');
      await press(page, 'Bạn bè');
      await shot('open');
      server.fail('upload/survey', 'refuse', 1);
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText('Chưa gửi được dữ liệu').waitFor();
      await page.reload();
      await openReport(page, 235);
      const loads = () => server.received('download/requestitems').length;
      const before = loads();
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText('Đã gửi dữ liệu').waitFor();
      await until(() => loads() > before);
      const [first, sent] = bodies(stage, 'upload/survey').map(({ Details = '' }) => JSON.parse(Details));
      deepEqual(
        sent.map(({ FieldText }: { FieldText: string | number }) => FieldText),
        ['1', 'NULL', 'QX55', '1', 'NULL', '1', '0900', 2],
      );
      // The server may have the first answers in spite of the failure. With the same id, the second ones replace them.
      equal(sent[0].guiId, first[0].guiId);

      await page.getByRole('tab', { name: 'Khách không mua' }).tap();
      await press(page, 'Chọn ngày');
      await press(page, 'Áp dụng');
      await page.getByRole('button', { name: /^\d{4}-/ }).waitFor();
      await shot('day');
      await page.getByRole('tab', { name: 'Kết quả' }).tap();
      await page.getByText('Model: QX55').waitFor();
      await shot('results');
    },
  ),

  flow('the answers in a form decide on its next questions, and are kept until the server has them', async (stage) => {
    const { page, server, shot } = stage;
    const heading = (name: string) => page.getByRole('heading', { name }).waitFor();
    const next = () => press(page, 'Câu tiếp');
    const open = async () => {
      await openReport(page, 236);
      await press(page, /Khảo sát khu trải nghiệm/);
    };
    const text = page.getByPlaceholder('Nhập câu trả lời...');
    await signIn(stage);
    await open();
    // This answer skips two questions. Then the user goes back and changes it.
    await press(page, 'Không');
    await next();
    await heading('Tên quản lý cửa hàng');
    await press(page, 'Câu trước');
    await press(page, 'Có');
    equal(await page.getByRole('button', { name: /^Trang/ }).count(), 1);
    await next();
    await press(page, 'Tivi');
    await press(page, 'Khác');
    await next();
    await page.getByText('Vui lòng điền thông tin khác!').waitFor();
    await answer(page, 'Đóng');
    await page.getByPlaceholder('Other...').fill('Máy lọc khí');
    await shot('choices');
    await next();
    await text.fill('60');
    equal(await page.getByRole('button', { name: 'Câu tiếp' }).isDisabled(), true);
    await text.fill('12');
    await next();
    await text.fill('Chị Lan');
    server.fail('download/formlist', 'offline', 1);
    await page.reload();
    await open();
    equal(await text.inputValue(), 'Chị Lan');
    await next();
    await text.fill('Khách thích dùng thử');
    await next();
    await press(page, 'Chọn ngày');
    await press(page, 'Áp dụng');
    await next();
    for (const index of [0, 1]) {
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: 'Hình ảnh' }).nth(index).waitFor();
    }
    await press(page, 'Xoá hình');
    await page.getByRole('button', { name: 'Xoá hình' }).first().waitFor({ state: 'detached' });
    await shot('photo');
    await next();
    await shoot(page, () => press(page, 'Chụp hình'));
    await next();
    await press(page, 'Sáng');
    await press(page, 'Tối');
    await next();
    await text.fill('12 Lê Lợi');
    await press(page, 'Tỉnh/Thành phố');
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /Hồ Chí Minh/ })
      .tap();
    await press(page, 'Quận/Huyện');
    await page.getByRole('dialog').getByRole('button', { name: 'Quận 1', exact: true }).tap();
    await press(page, 'Xã phường');
    await page.getByRole('dialog').getByRole('button', { name: 'Phường 2', exact: true }).tap();
    equal(await page.getByRole('button', { name: 'Trang 10' }).count(), 1);
    await shot('address');

    server.fail('upload/corvaneform', 'refuse', 1);
    await press(page, 'Gửi khảo sát');
    await answer(page, 'Có');
    await page.getByText(/^Thất bại!/).waitFor();
    await answer(page, 'Đóng');
    equal(server.received('upload/corvanephoto').length, 0);
    // The server gets the answers and one of two photos.
    server.fail('upload/corvanephoto', 'offline', 1);
    await press(page, 'Gửi khảo sát');
    await answer(page, 'Có');
    await page.getByText(/còn 1 hình chưa gửi được/).waitFor();
    await answer(page, 'Đóng');
    await page.reload();
    await open();
    await page.getByRole('button', { name: 'Gửi lại hình (1)' }).waitFor();
    await shot('waiting');
    await press(page, 'Gửi lại hình (1)');
    await page.getByText('Đã gửi hình ảnh').waitFor();
    await answer(page, 'Đóng');

    const [sent] = bodies(stage, 'upload/corvaneform').slice(-1);
    const answers: { anwserItem: { anwserValue: string; ortherValue: string }[] }[] = JSON.parse(
      sent?.corvaneData ?? '',
    );
    const values = answers.map(({ anwserItem }) => anwserItem.map(({ anwserValue }) => anwserValue).join());
    const files = [values[6], values[7]].flatMap((list) => JSON.parse(list ?? '') as string[]);
    deepEqual(
      values.filter((_, index) => ![5, 6, 7].includes(index)),
      [
        'true,false,',
        'true,,,true',
        '12',
        'Chị Lan',
        'Khách thích dùng thử',
        'true,,true',
        '12 Lê Lợi,Thành phố Hồ Chí Minh,Quận 1,Phường 2',
      ],
    );
    equal(answers[1]?.anwserItem[3]?.ortherValue, 'Máy lọc khí');
    deepEqual(
      server
        .photos()
        .map(({ path }) => `/${path}`)
        .sort(),
      files.sort(),
    );

    equal(server.received('upload/photos').length, 0);

    await page.reload();
    await open();
    await heading('Cửa hàng có khu trải nghiệm không?');
    equal(await page.getByRole('button', { name: 'Gửi', exact: true }).count(), 0);
    await shot('sent');
  }),
];
