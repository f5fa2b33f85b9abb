/*
 * Four flows fill in the checklists of a store, each on its own report number, and compare the
 * JSON in the upload with what was typed. They run into a refusal first, supply what is missing,
 * then send and check that the report is locked. The first two share `photograph`, `send` and
 * `answersOf`, as their reports have the same shape; the other two unpack their own, in which
 * lists are JSON strings inside JSON. Two flows also reload the page halfway, to show that
 * unfinished entries are kept.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

/** Takes the photo that a category lacks. */
async function photograph(page: Page, group: string) {
  // The button of this name on the report opens a screen for photos, where the buttons that take
  // one have the same name. The wait for the group's name keeps the next tap from landing on the
  // first screen.
  await press(page, 'Chụp hình');
  await page.getByText(group).last().waitFor();
  await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).last().tap());
  await press(page, 'Quay lại');
}

/** Sends the report, which the server refuses at first. Returns what it then accepts. */
async function send({ page, server }: Stage) {
  // Has to be set before the tap, and holds for one request, so that the second attempt succeeds.
  // It also shows that a refusal leaves the report complete and ready to send.
  server.fail('upload/uploadraw', 'refuse', 1);
  await press(page, 'Gửi');
  await answer(page, 'Có');
  await page.getByText('Máy chủ từ chối yêu cầu').first().waitFor();
  await press(page, 'Gửi');
  await answer(page, 'Có');
  await page.getByText('Đã gửi báo cáo').waitFor();
  // The message alone does not prove the lock; the flows go on to check the fields once the button
  // has gone.
  await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
  // Takes the last upload, since the refused one may be listed before it.
  const report = server.received('upload/uploadraw').at(-1)?.body as Record<string, string>;
  const photos: { photoType: string }[] = JSON.parse(report.jsonPhoto ?? '');
  return { rows: JSON.parse(report.jsonData ?? ''), photoTypes: photos.map(({ photoType }) => photoType) };
}

interface Display {
  DisplayId: number;
  DataDetail: Record<string, unknown>[];
}
/**
 * Flattens the displays to rows of display, reference, question and value, and drops questions
 * without an answer. The test is for null and not for falsy values, so a count of 0 survives, as
 * in `[2, 1, 1, 0]`. A remark counts when there is no `itemValue`.
 */
const answersOf = (displays: Display[]) =>
  displays.flatMap(({ DisplayId, DataDetail }) =>
    DataDetail.filter(({ itemValue, remarkValue }) => (itemValue ?? remarkValue ?? null) !== null).map(
      ({ RefId, Id, itemValue, remarkValue }) => [DisplayId, RefId, Id, itemValue ?? remarkValue],
    ),
  );

export default [
  flow('the displays of a store are counted, commented, photographed and sent', async (stage) => {
    const { page, shot } = stage;
    const count = page.getByLabel('Số mẫu đang trưng bày');
    await signIn(stage);
    await openReport(page, 361);
    // A locator is looked up anew at each use. Here the second field belongs to display 1; after
    // the tap on "Khu trải nghiệm" the first field is that of display 2.
    await count.nth(1).fill('1200');
    await page.getByLabel('Nhận xét về vị trí').first().fill('Gần lối vào');
    await press(page, /^Khu trải nghiệm/);
    await count.first().fill('0');
    await shot('entered');
    await press(page, 'Gửi');
    await page.getByText(/Trưng bày mùa hè - Tivi\/Đầu kệ tivi \(Tối thiểu 1 tấm\)/).waitFor();
    await shot('refused');
    // The refusal concerns display 1, whose field is in view again. It shows the number with a
    // separator, while the request carries the plain number 1200.
    equal(await count.nth(1).inputValue(), '1,200');
    await photograph(page, 'Đầu kệ tivi');
    const { rows, photoTypes } = await send(stage);
    await shot('sent');
    deepEqual(answersOf(rows), [
      [1, 1, 2, 'Gần lối vào'],
      [1, 2, 1, 1200],
      [2, 1, 1, 0],
    ]);
    deepEqual(photoTypes, ['1_2']);
    equal(await count.first().isEditable(), false);
  }),

  flow('the questions about the materials of a store are answered one by one or all at once', async (stage) => {
    const { page, shot } = stage;
    const item = (name: string, index = 0) => page.getByRole('group', { name, exact: true }).nth(index);
    const choose = (name: string, value: string) => item(name).getByRole('radio', { name: value, exact: true }).tap();
    await signIn(stage);
    await openReport(page, 362);
    await choose('Standee', 'Có');
    // The second tap withdraws the answer, which leaves "Wobbler" open when the bulk answer is
    // given.
    await choose('Wobbler', 'Có');
    await choose('Wobbler', 'Có');
    await page.getByPlaceholder('Tìm kiếm').fill('bảng');
    // The bulk answer covers what the search has left over, so the count of 2 on the tab must
    // appear first. Pressed too early, it could reach "Wobbler" as well.
    await page.getByRole('tab', { name: 'Tivi (2)' }).waitFor();
    await press(page, 'Tất cả POSM');
    await answer(page, 'Xác nhận');
    await page.getByPlaceholder('Tìm kiếm').fill('');
    await item('Wobbler').waitFor();
    await shot('answered');
    await press(page, 'Gửi');
    await page.getByText(/Trưng bày mùa hè - Tivi\/Đầu kệ tivi \(Tối thiểu 1 tấm\)/).waitFor();
    await photograph(page, 'Đầu kệ tivi');
    const { rows, photoTypes } = await send(stage);
    await shot('sent');
    // "Standee" was answered by hand with 1. The two items found by the search, number 3 under
    // both references, got 0 at once. "Wobbler" is absent, because it was filtered out and its own
    // answer withdrawn.
    deepEqual(answersOf(rows), [
      [1, 1, 1, 1],
      [1, 1, 3, 0],
      [1, 2, 3, 0],
    ]);
    deepEqual(photoTypes, ['1_2']);
  }),

  flow('the report on the field staff of a store takes their number, names and photos', async (stage) => {
    const { page, shot } = stage;
    const add = async (name: string, phone: string) => {
      await page.getByPlaceholder('Nhập tên FSM').first().fill(name);
      await page.getByPlaceholder('Nhập số điện thoại').first().fill(phone);
      await page.getByRole('button', { name: 'Thêm', exact: true }).first().tap();
      await page.getByText(`Tên : ${name}`).waitFor();
    };
    await signIn(stage);
    await openReport(page, 363);
    // Announces two people while one is added, which is what the first refusal is about.
    await page.getByLabel('Nhập số lượng FSM').first().fill('2');
    await add('Lê Thị Hoa', '0901234567');
    await shot('entered');
    await press(page, 'Gửi');
    await page.getByText(/số nhân viên bạn nhập ít hơn so với số lượng FSM đã nhập!$/).waitFor();
    await shot('refused');
    // The phone may end the application before the typed name is added.
    await page.getByPlaceholder('Nhập tên FSM').first().fill('Trần Văn');
    await page.reload();
    await openReport(page, 363);
    // A name that was typed but not added blocks the report, even after the restart. Otherwise
    // that person would be left out without notice.
    await press(page, 'Gửi');
    await page.getByText(/bạn chưa thêm nhân viên đã nhập!$/).waitFor();
    equal(await page.getByPlaceholder('Nhập tên FSM').first().inputValue(), 'Trần Văn');
    await add('Trần Văn Nam', '0912345678');
    await page.getByRole('button', { name: 'Sửa', exact: true }).first().tap();
    // `tap` waits until the sheet has stopped moving, `fill` does not.
    await page.getByRole('dialog').getByPlaceholder('Nhập tên FSM').tap();
    await page.getByRole('dialog').getByPlaceholder('Nhập tên FSM').fill('Lê Thị Hồng');
    await shot('corrected');
    // Limited to the dialog, because buttons of the same name stand in the list behind it.
    await page.getByRole('dialog').getByRole('button', { name: 'Sửa', exact: true }).tap();
    await page.getByText('Tên : Lê Thị Hồng').waitFor();
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).first().tap());
    await page.getByText('Hình ảnh (1)').waitFor();
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi dữ liệu lên hệ thống').waitFor();
    await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
    await shot('sent');
    const [{ jsonData, jsonPhoto } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
    const [first] = JSON.parse(jsonData ?? '');
    // `listEmployees` is a string with JSON in it and needs a second parse. The corrected person
    // keeps the phone number and the id 0, so the edit replaced the entry and did not add one.
    deepEqual(
      [first.quantityFSM, JSON.parse(first.listEmployees)],
      [
        2,
        [
          { name: 'Lê Thị Hồng', phone: '0901234567', id: 0 },
          { name: 'Trần Văn Nam', phone: '0912345678', id: 1 },
        ],
      ],
    );
    equal(JSON.parse(jsonPhoto ?? '')[0].photoType, 'FSM_REPORT');
  }),

  flow('a training report by content and by product is refused until it is complete', async (stage) => {
    const { page, shot } = stage;
    const tab = (name: string) => page.getByRole('tab', { name, exact: true });
    const tv = page.getByLabel('Tivi QLED: Nhập số lượng học viên');
    const trainees = page.getByLabel('Học viên tham gia', { exact: true });
    const refused = async (text: string) => {
      await press(page, 'Gửi');
      await page.getByText(text).waitFor();
    };
    // Unlike the helper of the same name at the top, this one picks the camera in a sheet, and has
    // to tap beside the sheet to close it.
    const photograph = async (index: number) => {
      await page.getByRole('button', { name: 'Chụp hình' }).nth(index).tap();
      await shoot(page, () => page.getByRole('button', { name: 'Máy ảnh' }).tap());
      await tapBeside(page);
    };
    await signIn(stage);
    await openReport(page, 364);
    await refused('Bạn chưa điền thông tin cho bất kì nội dung nào!');
    await shot('nothing');

    await press(page, 'Chọn nội dung đào tạo');
    await press(page, 'Kỹ năng tư vấn');
    await trainees.fill('1200');
    await page.getByPlaceholder('Nhập ghi chú...').fill('Đúng giờ');
    await press(page, 'Chọn Kỹ năng tốt nhất');
    await press(page, 'Hỏi nhu cầu');
    await press(page, 'Chọn Nhóm');
    // Typing a note is enough to choose a team: "Ca chiều" is never ticked, yet it is sent along
    // with "Ca sáng".
    await page.getByLabel('Ca chiều: ghi chú').fill('Vắng hai người');
    await page.getByRole('checkbox', { name: 'Ca sáng' }).tap();
    await shot('teams');
    await tapBeside(page);
    await shot('content');

    await tab('Tivi').tap();
    await page.getByRole('button', { name: 'Chọn sản phẩm' }).first().tap();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^Tivi QLED/ })
      .first()
      .tap();
    await press(page, 'Trở về');
    await tab('Tủ lạnh').tap();
    // The flow has moved on to another tab, but the refusal leads back to the product without a
    // count, so the field can be filled right after it.
    await refused('Ngành hàng Tivi QLED bạn chưa điền số lượng FSM!');
    await shot('uncounted');
    await tv.fill('3');
    // The count of 3 was typed just before the reload and must be there afterwards.
    await page.reload();
    await openReport(page, 364);
    await refused('Ngành hàng Tivi QLED bạn phải chụp tối thiểu 1 tấm hình!(0/1)');
    equal(await tv.inputValue(), '3');
    await photograph(0);
    await refused('Nội dung Học viên tham gia bạn phải chụp tối thiểu 1 tấm hình!(0/1)');
    await shot('unproved');
    equal(await trainees.inputValue(), '1,200');
    // The index is the same as before but the button is another, as it counts within the tab in
    // view. The first photo was for the product, this one is for the trainees, where the latest
    // refusal has led.
    await photograph(0);
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi dữ liệu lên hệ thống').waitFor();
    await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
    await shot('sent');
    equal(await trainees.isEditable(), false);
    equal(await page.getByRole('button', { name: 'Chụp hình' }).count(), 0);
    const [{ jsonData, jsonPhoto } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
    // The upload has one part for the content and one for the products. Their lists are strings
    // with JSON, some with a further string inside, hence the repeated parsing.
    const [consulting, category] = JSON.parse(jsonData ?? '');
    const [attended, skilled, teams] = JSON.parse(consulting.filterList);
    const chosen = (rows: string) => JSON.parse(rows).map((row: Record<string, unknown>) => [row.name, row.textValue]);
    deepEqual(
      [attended.itemValue, attended.textValue, JSON.parse(skilled.selectValue).name, chosen(teams.groupValue)],
      [
        1200,
        'Đúng giờ',
        'Hỏi nhu cầu',
        [
          ['Ca chiều', 'Vắng hai người'],
          ['Ca sáng', null],
        ],
      ],
    );
    const [{ quantityFSM, productList }] = JSON.parse(category.listSubCate);
    deepEqual([quantityFSM, JSON.parse(productList).length], [3, 1]);
    deepEqual(
      JSON.parse(jsonPhoto ?? '').map(({ photoType }: { photoType: string }) => photoType),
      ['FSM_REPORT_1_11', 'FSM_REPORT_0_CONSULT_1'],
    );
  }),
];
