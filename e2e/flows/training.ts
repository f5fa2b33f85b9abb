import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press, type } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

export default [
  flow('trainers show the code of a course, and report the training of a store', async (stage) => {
    const { page, server, shot } = stage;
    const seen = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
    await signIn(stage);

    server.fail('training/getlist', 'offline', 1);
    await openReport(page, 770);
    await seen('Chưa tải được dữ liệu');
    await shot('courses-offline');
    await press(page, 'Thử lại');
    await press(page, 'Trưởng ca');
    await shot('courses');
    await press(page, /^Sắp xếp ca làm việc/);
    await page.getByRole('img', { name: 'Mã QR của khóa đào tạo' }).waitFor();
    await shot('code');
    await page.getByRole('tab', { name: 'Kết quả' }).tap();
    await page.frameLocator('iframe').getByText('GV01').waitFor();
    await shot('results');
    await press(page, 'Cập nhật lại kết quả');
    await page.frameLocator('iframe').getByText('GV01').waitFor();

    const { shopId } = await openReport(page, 771);
    await type(page.getByPlaceholder('SL'), '12');
    await press(page, 'Gửi');
    await seen('Vui lòng chụp thêm hình đào tạo để gửi dữ liệu');
    await shot('no-photo');
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).nth(1).tap());
    await messagesClosed(page);
    await shot('report');
    const send = async () => {
      await press(page, 'Gửi');
      await answer(page, 'Ok');
    };
    server.fail('training/uploaddata', 'refuse', 1);
    server.fail('upload/photos', 'offline');
    await send();
    await seen('Máy chủ từ chối yêu cầu');
    await shot('refused');
    await send();
    await seen('Đã gửi báo cáo đào tạo');
    const { FSMValue, dataPhoto = '' } = bodies(stage, 'training/uploaddata').at(-1) ?? {};
    const [photo] = JSON.parse(dataPhoto);
    deepEqual([FSMValue, photo.ShopId, photo.PhotoType, photo.Latitude > 0], [12, shopId, 'DISPLAY', true]);
    await messagesClosed(page);

    // The file of the photo has not been sent yet.
    server.fail('upload/photos', null);
    const files = () => bodies(stage, 'upload/photos').length;
    const before = files();
    await press(page, 'Gửi');
    await seen('Đã gửi hết dữ liệu');
    await until(() => files() > before);
    await messagesClosed(page);
    await press(page, 'Thêm');
    await press(page, 'Gửi');
    await seen('Vui lòng chụp thêm hình đào tạo để gửi dữ liệu');
  }),

  flow('a supervisor scores an employee of a store, and takes the quick quiz', async (stage) => {
    const { page, server, shot } = stage;
    const seen = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
    await signIn(stage, 'supervisor');

    await press(page, /^Biểu mẫu huấn luyện/);
    await seen('Kèm cặp nhân viên mới');
    await shot('forms');
    await press(page, /^Kèm cặp nhân viên mới/);
    await page.frameLocator('iframe').getByText('AccountId').waitFor();
    await press(page, 'Quay lại');
    await press(page, 'Quay lại');

    await press(page, /^Trắc nghiệm nhanh/);
    const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).tap();
    await tick('Chào và mỉm cười');
    await shot('quiz');
    await press(page, 'Gửi');
    await seen('Bạn chưa trả lời hết các câu hỏi');
    await shot('unanswered');
    await press(page, 'Đã hiểu');
    await tick('OLED');
    await tick('Thẻ giá');
    server.fail('exam/trans', 'offline', 1);
    await press(page, 'Gửi');
    await page.getByRole('alert').waitFor();
    await shot('quiz-offline');
    await press(page, 'Gửi');
    await seen('Bài kiểm tra của bạn chưa đạt, vui lòng làm lại');
    await shot('failed-attempt');
    await press(page, 'Làm lại');
    for (const name of ['Chào và mỉm cười', 'OLED', 'Thẻ giá', 'Điều khiển từ xa']) await tick(name);
    await press(page, 'Gửi');
    await seen('Bạn đã hoàn thành bài kiểm tra');
    await press(page, /^Trắc nghiệm nhanh/);
    await page.getByRole('checkbox', { disabled: true }).first().waitFor();
    equal(await page.getByRole('button', { name: 'Gửi' }).count(), 0);
    await shot('passed');

    server.fail('download/reportbyshop', 'offline', 1);
    await openReport(page, 772);
    await seen('Chưa tải được dữ liệu');
    await press(page, 'Thử lại');
    await press(page, /^QL00102/);
    await seen(/^Bạn chưa chọn bài đánh giá của QL00102/);
    await shot('employees');
    await page.getByRole('switch', { name: 'Kỹ năng bán hàng' }).nth(1).tap();
    await press(page, /^QL00102/);
    const scores = page.getByPlaceholder('1-10');
    await type(scores.first(), '8.5');
    await press(page, 'Gửi');
    await seen('Chưa chấm điểm Hỏi nhu cầu');
    await shot('missing-score');
    await answer(page, 'Đóng');
    for (const index of [1, 2]) await type(scores.nth(index), '25');
    await shot('scores');
    const send = async () => {
      await press(page, 'Gửi');
      await answer(page, 'Có');
    };
    server.fail('training/upload/fieldcoaching', 'refuse', 1);
    await send();
    await seen('Máy chủ từ chối yêu cầu');
    await shot('scores-refused');
    await send();
    await seen('Đã gửi điểm đánh giá');
    await seen('Đã gửi');
    await shot('sent');
    await press(page, /^QL00102/);
    equal(await scores.first().isEditable(), false);
    await press(page, 'Đóng');
    deepEqual(
      (bodies(stage, 'training/upload/fieldcoaching').at(-1) as unknown as Record<string, unknown>[]).map(
        ({ EmployeeId, ItemValue }) => [EmployeeId, ItemValue],
      ),
      [
        [102, '8.5'],
        [102, 10],
        [102, 10],
      ],
    );
  }),
];
