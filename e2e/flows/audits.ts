/*
 * Three flows fill in audits of displays, provoke the refusals for missing answers and photos,
 * send the audit and compare the request with what was entered. Answers and pictures travel
 * separately: `display/uploadaudit` carries the answers and the list of photos, while the pictures
 * follow in their own uploads, which is why their arrival is polled. The helpers find controls by
 * the visible name of their card or tab, and `details` unpacks the answers of a request for
 * comparison. The flows depend on their order, since each refusal is provoked by what is still
 * missing at that point.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { showQrCode } from '../qrCode.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

/**
 * Climbs two levels from the heading to the element that also holds the controls of the item.
 * Another level of nesting in the markup would break the helper.
 */
const card = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).locator('../..');
const choose = (page: Page, item: string, name: string) =>
  card(page, item).getByRole('radio', { name, exact: true }).tap();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).tap();

/** The answers in a request. A `displayComment` with JSON is parsed. */
const details = (body: Record<string, string> | undefined) =>
  JSON.parse(body?.Details ?? '[]').map((row: { displayComment: string }) => ({
    ...row,
    displayComment: row.displayComment.startsWith('{') ? JSON.parse(row.displayComment) : row.displayComment,
  }));

export default [
  flow('an audit by groups is refused without its photos, and locked once it is sent', async (stage) => {
    const { page, server, shot } = stage;
    const open = async () => {
      await openReport(page, 281);
      await press(page, /^Trưng bày mùa lễ hội/);
    };
    await signIn(stage);
    await openReport(page, 281);
    await shot('programmes');
    await press(page, /^Trưng bày mùa lễ hội/);
    await choose(page, 'Tivi đặt giữa kệ', 'CÓ');
    await page.getByLabel('Tivi đặt giữa kệ: Vui lòng nhập số lượng').fill('3');
    await page.getByLabel('Vị trí của kệ: Nhập vị trí').fill('Lối vào');
    await shot('open');
    await tab(page, 'POSM');
    await press(page, 'Chọn ngày');
    await press(page, 'Áp dụng');
    await shot('posm');

    // The refusal has to name both gaps at once, the photo of the overview and the unanswered
    // question. The steps after it fill them.
    await press(page, 'Gửi');
    await page.getByText(/chụp đủ số lượng hình cho: Toàn cảnh \(1 tấm \)/).waitFor();
    await page.getByText(/Bạn chưa chọn câu trả lời/).waitFor();
    await shot('refused');
    await answer(page, 'Đóng');
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).first().tap());
    await page.getByText('1', { exact: true }).waitFor();
    await shot('photos');
    await page.getByRole('radio', { name: 'Không', exact: true }).tap();
    await page.getByPlaceholder('Nhập ghi chú ở đây').fill('Kệ đang được sửa chữa');

    // Three failures in turn, each with its own message: the browser has no network, the server
    // refuses, and the server cannot be reached. None of them may lock the form or lose what was
    // entered, which the note shows afterwards.
    await page.context().setOffline(true);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await answer(page, 'Đóng');
    await page.context().setOffline(false);
    server.fail('display/uploadaudit', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await answer(page, 'Đóng');
    server.fail('display/uploadaudit', 'offline', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Chưa gửi được dữ liệu').waitFor();
    await answer(page, 'Đóng');
    equal(await page.getByPlaceholder('Nhập ghi chú ở đây').inputValue(), 'Kệ đang được sửa chữa');
    // The answers arrive, the picture does not.
    server.fail('upload/photos', 'offline', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await shot('sent');
    await answer(page, 'Đóng');
    await page.getByText('Đang upload hình...').waitFor({ state: 'detached' });

    // The last request is the one that was accepted; earlier attempts may be in the list too.
    const [sent] = bodies(stage, 'display/uploadaudit').slice(-1);
    deepEqual([sent?.DisplayId, sent?.DisplayResult, sent?.Comment], [11, 'YES', 'Kệ đang được sửa chữa']);
    deepEqual(
      JSON.parse(sent?.Photos ?? '').map(({ photoType }: { photoType: string }) => photoType),
      ['11_OVERVIEW'],
    );
    // The typed values land in different fields: the position "Lối vào" of item 102 in `kpi1`, the
    // count 3 of item 100 in `kpi2`, and its choice "CÓ" as 1 in `kpi3`. Item 103 has none of the
    // three, yet its row is sent.
    deepEqual(
      details(sent).map(({ itemId, displayComment: { kpi1, kpi2, kpi3 } }: never) => [itemId, kpi1, kpi2, kpi3]),
      [
        [103, null, null, null],
        [102, 'Lối vào', null, null],
        [100, null, 3, 1],
      ],
    );

    // A reload drops the state in memory, so the answers and the lock seen below must come from
    // what was stored or from the server.
    await page.reload();
    await openReport(page, 281);
    await page.getByText('Đã gửi', { exact: true }).waitFor();
    await open();
    equal(await page.getByRole('radio', { name: 'Không', exact: true }).isChecked(), true);
    equal(await page.getByLabel('Vị trí của kệ: Nhập vị trí').isEditable(), false);
    await shot('again');
  }),

  flow('an audit by category takes notes and photos, and can be sent again', async (stage) => {
    const { page, server, shot } = stage;
    const item = (name: string) => page.getByRole('group', { name, exact: true });
    await signIn(stage);
    await openReport(page, 282);
    await press(page, /^Kệ theo ngành hàng/);
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa làm báo cáo.').waitFor();
    await answer(page, 'Đóng');
    await press(page, '-- Tất cả --');
    await page.getByRole('dialog').getByRole('button', { name: 'Tủ lạnh' }).tap();
    await press(page, 'Ghi chú');
    await page.getByPlaceholder('Nhập ghi chú ở đây.').fill('Thiếu một mẫu');
    await press(page, 'Lưu');
    await item('Kệ đúng vị trí').getByRole('radio', { name: 'YES' }).tap();
    // The second tap on the chosen answer withdraws it. That is why the request further down has a
    // row for item 203 alone and none for "Sạch sẽ".
    await item('Sạch sẽ').getByRole('radio', { name: 'NO' }).tap();
    await item('Sạch sẽ').getByRole('radio', { name: 'NO' }).tap();
    await shoot(page, () => press(page, 'Chụp hình'));
    await page.getByText('1', { exact: true }).waitFor();
    await shot('open');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Gửi báo cáo thành công').waitFor();
    await answer(page, 'Đóng');
    // The audit stays open after it was sent, unlike the one by groups, and the same answers can
    // go out a second time.
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Gửi báo cáo thành công').waitFor();
    await answer(page, 'Đóng');
    const sent = bodies(stage, 'display/uploadaudit');
    const row = { displayId: 12, itemId: 203, quanity: 1, displayRef: 'Tủ lạnh', displayComment: 'Thiếu một mẫu' };
    deepEqual(sent.map(details), [[row], [row]]);
    // The second send does not contain the photo again.
    deepEqual(
      sent.map(({ Photos }) => JSON.parse(Photos ?? '').map(({ photoType }: { photoType: string }) => photoType)),
      [['Kệ theo ngành hàng_Tủ lạnh_SBS'], []],
    );
    // One picture in total after two sends. The wait is needed because the picture may arrive
    // after the message of success.
    await until(() => server.photos().length === 1);
    await shot('sent');
  }),

  flow('the audit of a display package takes scanned IMEI numbers and added products', async (stage) => {
    const { page, server, shot } = stage;
    // A name given as a string matches a part of the group's name, so "theo gói" is enough to find
    // a longer question. The radios below use `exact`, since a short answer could otherwise match
    // more than one.
    const question = (name: string) => page.getByRole('group', { name });
    const say = (name: string, given: string) => question(name).getByRole('radio', { name: given, exact: true }).tap();
    const isChosen = (name: string, given: string) =>
      question(name).getByRole('radio', { name: given, exact: true }).isChecked();
    const refused = async (text: RegExp) => {
      await press(page, 'Gửi');
      await page.getByText(text).waitFor();
      await answer(page, 'Đóng');
    };
    await showQrCode(page);
    // Passes a copy of the stage whose `open` starts another edition, so that the sign-in happens
    // there and not in the default one.
    await signIn({ ...stage, open: () => stage.open('sorvel') });
    await openReport(page, 283);
    await press(page, /^Gói trưng bày Tivi/);
    await refused(/Bạn chưa chọn câu trả lời cho câu hỏi:/);

    await tab(page, 'ISSUE');
    const issue = page.getByPlaceholder('Nhập vấn đề');
    await issue.fill('Kệ hỏng');
    // "Không" would discard the answers, so the application asks first. "Huỷ" must leave the text
    // as it was; the same choice is confirmed with "Ok" further down.
    await say('Có thay đổi', 'Không');
    await answer(page, 'Huỷ');
    equal(await issue.inputValue(), 'Kệ hỏng');
    await tab(page, 'PRODUCT');
    await choose(page, 'Tivi 65 inch', 'CÓ');
    // The four characters "0012" do not pass as an IMEI. The five of "00123" are accepted later
    // for the added product, and arrive with their leading zeros because the value stays text.
    await page.getByRole('textbox', { name: 'Vui lòng nhập IMEI' }).fill('0012');
    await refused(/Bạn phải nhập IMEI$/);
    await say('Có thay đổi', 'Không');
    await answer(page, 'Ok');
    await page.getByRole('textbox', { name: 'Vui lòng nhập IMEI' }).waitFor({ state: 'detached' });
    // Once "no change" is confirmed, the IMEI field goes and the choices are disabled. Even so the
    // audit is refused, as no report was sent this month, and the flow has to switch back to "Có".
    equal(await card(page, 'Tivi 65 inch').getByRole('radio').first().isDisabled(), true);
    await shot('no change');
    await refused(/^Tháng này bạn chưa gửi báo cáo/);
    await say('Có thay đổi', 'Có');

    await choose(page, 'Tivi 55 inch', 'CÓ');
    await press(page, 'Quét mã');
    // The scan fills the field some time after the tap, so the value is polled and not read once.
    await until(
      async () => (await page.getByRole('textbox', { name: 'Vui lòng nhập IMEI' }).inputValue()) === 'QUELLORA-VAO-CA',
    );
    await shot('scanned');
    await tab(page, 'ISSUE');
    await shot('issue');
    await tab(page, 'POSM');
    await card(page, 'Khung viền kệ').getByRole('radio', { name: 'Có', exact: true }).tap();
    await shot('counted');
    // The later choice replaces "Có". In the request this is the row with `kpi3` 2 and no IMEI.
    await card(page, 'Khung viền kệ').getByRole('radio', { name: /Hết/ }).tap();
    await shot('run out');
    await tab(page, 'PRODUCT');
    await press(page, 'Thêm PRODUCT');
    const product = page.getByRole('dialog').getByRole('button').nth(1);
    // The name is read from the sheet, so the flow does not depend on which product is listed
    // there.
    const name = String(await product.textContent());
    await product.tap();
    await card(page, name).getByRole('textbox').fill('00123');
    // The flow never answers this question itself: adding a product sets it to "Không". Together
    // with "Có" for the change, this gives the "NO,YES" of the request.
    equal(await isChosen('theo gói', 'Không'), true);
    // The same product a second time is met with a message and adds nothing; the request holds one
    // "PRODUCT" row.
    await press(page, 'Thêm PRODUCT');
    await page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();
    await page.getByText(`PRODUCT này bạn đã thêm rồi ( ${name} )`).waitFor();
    await shot('added twice');
    await answer(page, 'Đóng');
    await page.keyboard.press('Escape');
    await page.getByPlaceholder('Nhập ghi chú ở đây').fill('Hết mẫu trưng bày');
    // The photos are demanded in stages: first the overview, whose button is the last one, then
    // those of the two products, behind the first two buttons. That makes the three photos counted
    // at the end.
    await refused(/Toàn cảnh kệ \(1 tấm \)/);
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).last().tap());
    await refused(/^PRODUCT: Vui lòng chụp hình cho/);
    for (const index of [0, 1]) {
      await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).nth(index).tap());
    }
    await shot('complete');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await answer(page, 'Đóng');
    await refused(/^Bạn đã gửi báo cáo/);

    // `more` must be empty, which shows that none of the refused attempts reached the server.
    const [sent, ...more] = bodies(stage, 'display/uploadaudit');
    deepEqual([sent?.DisplayResult, sent?.Comment, more.length], ['NO,YES', 'Hết mẫu trưng bày', 0]);
    deepEqual(
      details(sent).map(({ displayRef, addId, displayComment: { kpi2, kpi3 } }: never) => [
        displayRef,
        addId,
        kpi2,
        kpi3,
      ]),
      [
        ['PRODUCT', 0, '00123', 1],
        ['AuditDisplayItem', 1, null, 2],
        ['AuditDisplayItem', 2, 'QUELLORA-VAO-CA', 1],
      ],
    );
    equal(JSON.parse(sent?.Photos ?? '').length, 3);
    await until(() => server.photos().length === 3);
    await page.reload();
    await openReport(page, 283);
    await press(page, /^Gói trưng bày Tivi/);
    deepEqual([await isChosen('theo gói', 'Không'), await isChosen('Có thay đổi', 'Có')], [true, true]);
    // After the reload the answers are still shown, but without a button for photos the audit can
    // no longer be changed.
    equal(await page.getByRole('button', { name: 'Chụp hình' }).count(), 0);
    await shot('again');
  }),
];
