/*
 * Renders HeaderCustom once for each entry of a table of props, then one PageHeader. The table
 * covers the settings of the header: home, disabled, busy, highlighted, counted and overlong
 * titles. The callbacks all end in the same toast, so the page needs no state.
 */
import { HeaderCustom, type HeaderProps } from '@/components/header/HeaderCustom';
import { PageHeader } from '@/components/header/PageHeader';
import { ToastSuccess } from '@/core/overlay/toasts';
import { Example, Examples } from '../Examples';

/**
 * Must stand above bars, which reads it while the module loads; below it, the constant would not
 * be initialised yet.
 */
const press = () => ToastSuccess('Đã bấm');

/**
 * Each key is both the example's heading and its React key. Entries appear in the order written,
 * as long as no key looks like a whole number, since such keys would come first.
 */
const bars: Record<string, HeaderProps> = {
  'Màn hình báo cáo': {
    title: 'Báo cáo số bán',
    subTitle: 'Cửa hàng Minh Anh',
    leftFunc: press,
    iconRight: 'cloud-upload-alt',
    rightFunc: press,
  },
  'Tiêu đề là nút': { title: 'Tồn kho tháng 12', leftFunc: press, iconMiddle: 'poll-h', middleFunc: press },
  'Trang chủ': {
    title: 'Nguyễn Thị Minh Anh',
    isHome: true,
    iconLeft: 'bars',
    leftFunc: press,
    iconRight: 'bell',
    rightFunc: press,
    countNotify: 120,
  },
  'Nút có chữ, đang khoá': {
    title: 'Hồ sơ',
    leftFunc: press,
    iconRight: 'save',
    titleRight: 'Lưu',
    rightFunc: press,
    disabled: true,
  },
  'Tiêu đề cảnh báo': { title: 'Hạn mức -650,000 VNĐ', isHighLight: true, leftFunc: press },
  'Đang gửi': {
    title: 'Hình ảnh trưng bày',
    leftFunc: press,
    iconRight: 'cloud-upload-alt',
    rightFunc: press,
    busy: true,
  },
  'Tên dài': {
    title: 'Siêu thị điện máy Thành Công chi nhánh Nguyễn Văn Linh, quận 7, thành phố Hồ Chí Minh',
    leftFunc: press,
    iconRight: 'calendar-alt',
    rightFunc: press,
    countNotify: 3,
  },
};

export const HeaderPage = () => (
  <Examples>
    {Object.entries(bars).map(([title, props]) => (
      <Example key={title} title={title}>
        <HeaderCustom {...props} />
      </Example>
    ))}
    <Example title="PageHeader">
      <PageHeader Title="Chương trình trưng bày" leftclick={press} righticon="cloud-upload-alt" rightclick={press} />
    </Example>
  </Examples>
);
