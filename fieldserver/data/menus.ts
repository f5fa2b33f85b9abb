/*
 * Holds the menu items of the application as short tuples and turns them into the rows of its menu
 * table. Lists for the home, for supervisors and for stores are put together when the module
 * loads, so a list must be defined before the one that spreads it. menusOf picks and orders the
 * home items by role and edition, adds the store reports and overtime, and serializes the
 * settings. The lookups by id and by route read the same tuples, so titles and ids agree with the
 * rows that are sent.
 */
import type { menulist } from '../../src/storage/tables/master.ts';
import type { Row } from '../../src/storage/tables/table.ts';
import { leads } from './people.ts';
import { officeCalendar, plans, plansToDecide } from './planMenus.ts';
import { brands } from './products.ts';
import { records, recordsOfOthers, storeRecords } from './recordMenus.ts';
import { trips, tripsToDecide } from './tripMenus.ts';

/**
 * menusOf returns this type, so the row it builds is checked against the columns of the
 * application's own table.
 */
export type MenuRow = Row<typeof menulist>;

/** Id, title, line under the title, route, icon, and the settings: a record, or the path of a web page. */
export type Menu = [id: number, title: string, line: string, page: string, icon: string, settings?: object | string];

/**
 * Settings are kept as plain objects here and become JSON text only in menusOf. These belong to
 * item 133.
 */
const storeOrders = { isMultiProduct: 1, isUsePercent: 1, productByStore: 1, isLockMonth: 1 };

/**
 * These stay in the home of every role, whereas the items in scoring reach only the roles that
 * leads accepts.
 */
const scores: Menu[] = [
  [521, 'Điểm KPI của tôi', 'Quản lí đã chấm', 'kpiresult', 'star'],
  [522, 'Kết quả KPI theo ngày', 'So sánh các ngày', 'kpisummary', 'calendar-check'],
];

/**
 * Items 524 and 525 open the same route. Only the settings tell them apart: 524 also has byShop,
 * so dropping that setting would make both entries behave alike.
 */
const scoring: Menu[] = [
  [523, 'Chấm điểm KPI ngày', 'Tại từng cửa hàng', 'scorekpi', 'poll-h', { isFuture: 1 }],
  [524, 'Chấm điểm KPI tháng', 'Tại từng cửa hàng', 'scorekpiv2', 'poll', { byShop: 1, noteByGroup: 1 }],
  [525, 'Chấm điểm nhân viên', 'Của cả tháng', 'scorekpiv2', 'user-check', { noteByGroup: 1 }],
];

/**
 * The list of stores must stay first, because homeFor splits off the first item and puts the
 * supervisors' items right behind it. The order of the others matters as well, since menusOf
 * derives SortList from the position.
 */
const home: Menu[] = [
  [101, 'Danh sách cửa hàng', 'Cửa hàng trong ngày', 'ShopList', 'store'],
  [102, 'Lịch sử chấm công', 'Giờ vào, giờ ra và hình ảnh', 'attendanthistory', 'history'],
  [103, 'Chấm công bằng mã QR', 'Quét mã tại văn phòng', 'qrattendant', 'qrcode'],
  [104, 'Bảng công của tôi', 'Công trong tháng', 'reporttimesheet', 'calendar-alt'],
  [114, 'Đề xuất chấm công', 'Điều chỉnh công của tôi', 'suggesttimesheet', 'calendar-check'],
  [105, 'Thư viện hình ảnh', 'Hình trên điện thoại', 'photolibrary', 'images'],
  [106, 'Hình ảnh báo cáo', 'Hình đã gửi theo tháng', 'photosystemreport', 'photo-video'],
  [107, 'Chia sẻ báo cáo', 'Gửi báo cáo cửa hàng', 'reportzalo', 'share-alt'],
  [108, 'Việc cần làm', 'Của tất cả cửa hàng', 'alltodolist', 'tasks'],
  [109, 'Danh mục sản phẩm', 'Giá và thông số', 'Product', 'box-open'],
  [110, 'Đào tạo', 'Khóa học và bài kiểm tra', 'trainee', 'graduation-cap', 'web/training'],
  [111, 'Kế hoạch tuần', 'Trang web', 'web', 'globe', 'web/page'],
  [115, 'Chứng từ số bán', 'Hoá đơn và thông tin khách hàng', 'verifydatasellout', 'file-invoice'],
  [113, 'Xác thực hoá đơn', 'Hoá đơn cần chụp lại', 'verifyselloutvolna', 'receipt'],
  [112, 'Chia sẻ thông tin', 'Bán hàng và hàng thiếu trong ngày', 'sharereportinfo', 'comment-dots'],
  [117, 'Tồn kho tổng', 'Hàng có trong từng kho', 'totalinventory', 'warehouse'],
  [119, 'Danh sách đơn hàng', 'Của các cửa hàng', 'sellinorders', 'receipt'],
  [133, 'Thêm đơn hàng', 'Cho từng cửa hàng', 'createsellinbyshop', 'cart-plus', storeOrders],
  [134, 'Tồn kho cửa hàng', 'Theo ngày', 'inventorybyshop', 'boxes'],
  [118, 'Giá đối thủ theo chuỗi', 'Của từng ngày', 'pricecompetitordealer', 'tags'],
  [122, 'Tạo cửa hàng mới', 'Thông tin và vị trí', 'createstore', 'plus-circle'],
  [141, 'Vấn đề các cửa hàng', 'Theo dõi và phản hồi', 'issuereporthome', 'exclamation-circle'],
  [534, 'Doanh số chi tiết', 'Số bán ra theo ngày', 'dashboardDetail', 'calendar-day'],
  [535, 'Đơn hàng nhập chi tiết', 'Theo ngày', 'dashboardhomesellin', 'truck-loading'],
  ...scores,
  [151, 'Thống kê', 'Theo ngày, tuần và ngành hàng', 'statistics', 'chart-bar'],
  [152, 'Quãng đường di chuyển', 'Của từng ngày trong tháng', 'routingmonth', 'route'],
  ...plans,
  ...records,
  ...trips,
];

/**
 * The id has a name because it is exported: the item below and the code that imports it then refer
 * to the same number.
 */
export const managedStoreMenu = 139;

/** First stores and figures, then what supervisors decide on, then what they look up. */
const forSupervisors: Menu[] = [
  [121, 'Cửa hàng phụ trách', 'Lọc, bản đồ và báo cáo nhanh', 'shopmanager', 'store-alt'],
  [542, 'Tổng quan thị trường', 'Chỉ tiêu và kết quả', 'homeoverview', 'chart-line'],
  [533, 'Số bán toàn quốc', 'Miền, đại lý, cửa hàng và sản phẩm', 'glnmanager', 'chart-bar'],
  [532, 'Tiến độ nhân viên', 'Chấm công và số bán trong tháng', 'progressreport', 'tasks'],
  [543, 'Chỉ tiêu theo đại lý', 'Doanh số trong tháng', 'dashboardtarget', 'bullseye'],
  [541, 'Chi tiết nhập hàng', 'Theo nhà phân phối, cửa hàng, ngày', 'sellindetails', 'truck-loading'],
  ...scoring,
  [123, 'Duyệt cửa hàng mới', 'Cửa hàng đang chờ', 'confirmstore', 'check-double'],
  [125, 'Duyệt điều chỉnh công', 'Yêu cầu đang chờ', 'confirmtimesheet', 'clipboard-check'],
  [132, 'Xác nhận đơn hàng', 'Trong tháng', 'sellinconfirm', 'clipboard-check'],
  ...plansToDecide,
  ...tripsToDecide,
  ...recordsOfOthers,
  [124, 'Bảng công nhân viên', 'Công theo tháng', 'pgtimesheet', 'user-clock'],
  [531, 'Tình trạng báo cáo trưng bày', 'Yêu cầu nhân viên báo cáo', 'statisticaldisplay', 'clipboard-list'],
  [131, 'Vấn đề của các cửa hàng', 'Cập nhật và yêu cầu cập nhật lại', 'issuestatusmanager', 'notes-medical'],
  [126, 'Hàng hết theo đại lý', 'Sản phẩm và cửa hàng', 'summaryoos', 'chart-area'],
  [127, 'Số capacity trong tháng', 'Của từng cửa hàng', 'capacityreport', 'warehouse'],
  [managedStoreMenu, 'Thông tin cửa hàng phụ trách', 'Không cần ghé thăm', 'trackingstoreso', 'info-circle'],
  [129, 'Vật liệu quảng cáo', 'Kho vật liệu và đơn hàng', 'popmenu', 'bullhorn'],
  [130, 'Quản lý POP', 'Theo từng kho', 'glnpop', 'boxes'],
];

/**
 * Several reports share this object, some directly and some by spreading it into a larger one. A
 * change to an area or a number here therefore reaches all of them, among them 201, 226, 316, 317
 * and 371. Nothing may modify it in place, because the same object is used for each of those
 * items.
 */
const displayPhotos = {
  ImageByList: [
    { code: 'TV', name: 'TV area', nameVN: 'Khu vực tivi', numberIMG: 2 },
    { code: 'FRIDGE', name: 'Fridge area', nameVN: 'Khu vực tủ lạnh', numberIMG: 1 },
    { code: 'OTHER', name: 'Other', nameVN: 'Hình khác', numberIMG: 0 },
  ],
};

/**
 * The settings of report 211. DisplayCompetitor is text and not a number, in the same way as the
 * ids in the settings of the trackings below, where one value can hold several ids, such as '2,5'.
 */
const trackingOfOthers = {
  ...displayPhotos,
  DisplayCompetitor: '3',
  isUseTool: 1,
  isConstraint: 1,
  image: 0,
};

/** Tracking reports of several editions. */
const trackings: Menu[] = [
  [311, 'Thị phần theo hãng', 'Số lượng tại cửa hàng', 'instoresharevelmar', 'chart-pie', { InstoreShare: '3' }],
  [
    312,
    'Khảo sát theo nhóm',
    'Chọn câu trả lời',
    'surveyresult',
    'list-alt',
    { TrackingId: '2,5', isCheckItem: 1, idCheckItem: '2', isCheckAll: 1, idCheckAll: '5' },
  ],
  [
    313,
    'Trưng bày và thị phần',
    'Hai biểu mẫu',
    'displaycombinezeph',
    'percentage',
    { DisplayShare: '1', InstoreShare: '4' },
  ],
  [314, 'Số mẫu theo hãng', 'Số lượng và hình ảnh', 'trackingdisplay', 'camera-retro', { TrackingDisplay: '1' }],
  [315, 'Số lượng tại cửa hàng', 'Của tất cả các hãng', 'instoresharevolna', 'cubes'],
  [316, 'Đếm theo ngành hàng', 'Trưng bày của hãng khác', 'competitorcounts', 'calculator', displayPhotos],
  [317, 'Đếm theo loại', 'Trưng bày của hãng khác', 'competitorcountsmd', 'sort-numeric-down', displayPhotos],
  [318, 'Số lượng mỗi hãng', 'Của các hãng khác', 'competitorbrands', 'list-ol'],
];

/**
 * The same areas as displayPhotos, with isConstraint and image added. Report 221 does not use this
 * object because it needs image to be 1; it spreads displayPhotos and sets both members itself.
 */
const enoughPhotos = { ...displayPhotos, isConstraint: 1, image: 0 };

/**
 * Here ImageByList is an object with a list for each category name, while displayPhotos has one
 * plain list. The two shapes are not interchangeable, so a report has to get the one that its page
 * reads. Spreading this after displayPhotos would replace the whole list and not merge the two.
 */
const photosOfCategories = {
  isConstraint: 1,
  image: 0,
  ImageByList: { Tivi: [{ code: 'SHELF', name: 'Shelf', nameVN: 'Kệ trưng bày', numberIMG: 1 }] },
};

/** Reports on the products that a store shows, each with its own fields and rules. */
const displays: Menu[] = [
  [208, 'Trưng bày và tồn kho', 'Số lượng, giá và hình ảnh', 'displaystock', 'tv', enoughPhotos],
  [220, 'Trưng bày và tồn kho (2 cột)', 'Số lượng và hình ảnh', 'displaystocknolwen', 'columns', enoughPhotos],
  [
    221,
    'Trưng bày và thực bán',
    'Khoá sau khi chấm công ra',
    'displaycombinevolna',
    'cash-register',
    { ...displayPhotos, isConstraint: 1, image: 1 },
  ],
  [
    222,
    'Trưng bày, giá và vị trí',
    'Ghi chú và hình theo ngành hàng',
    'displaypricezeph',
    'map-marker-alt',
    { ...photosOfCategories, isConstraintPrice: 2 },
  ],
  [
    223,
    'Trưng bày theo hãng',
    'Số lượng, giá và mockup',
    'displayvelmar',
    'layer-group',
    { inputPrice: true, isPrice: true },
  ],
  [
    224,
    'Trưng bày và giá bán',
    'Gắn thẻ, ghi chú và chụp hình',
    'displaypricetrk',
    'tags',
    { ...photosOfCategories, isPOP: true, isPrice: true },
  ],
  [225, 'Trưng bày theo model', 'Số lượng và nhãn POSM', 'displaybymodel', 'barcode', enoughPhotos],
  [226, 'Trưng bày theo chỉ tiêu', 'Sản phẩm phải có tại cửa hàng', 'displaybytarget', 'bullseye', displayPhotos],
  [227, 'Số liệu trưng bày', 'Chỉ nhập, không gửi', 'displayvolna', 'edit'],
  [271, 'Tình trạng trưng bày', 'Vấn đề của từng chương trình', 'displaysituation', 'exclamation-triangle'],
  [
    272,
    'Khảo sát chương trình',
    'Câu hỏi và hình ảnh',
    'displaysurvey',
    'poll-h',
    { ...enoughPhotos, DisplayId: '2,3' },
  ],
];

/** A report whose numbers, notes, shelves and photos all come from these settings. */
const bySettings = {
  listInput: [
    { id: 1, name: 'Trưng bày', displayType: 'quanity', min: 1 },
    { id: 2, name: 'Tồn kho', displayType: 'quantityStock', min: 1, isZero: 1 },
    { id: 3, name: 'Thực bán', displayType: 'price', isRequired: 1, min: 1000 },
  ],
  listNote: [
    { noteType: 'productComment', name: 'Vị trí', typeValue: 'selectText', listCode: 'DisplayArea', isRequired: 1 },
    { noteType: 'posmComment', name: 'Tình trạng' },
  ],
  isNoteBySKU: 1,
  isCheckNote: 1,
  isNeedShelve: 2,
  isTakeByCate: 1,
  isTakeTemplate: 1,
  numCheckProduct: 5,
  ...photosOfCategories,
};

/**
 * For report 413 only. ImageByList is a plain list again, as in displayPhotos, although the entry
 * describes the same shelf as the one in photosOfCategories.
 */
const categoryPhoto = { isConstraint: 1, ImageByList: [{ code: 'SHELF', nameVN: 'Kệ trưng bày', numberIMG: 1 }] };

/** Settings for a report on all brands, with photos of the own brand. */
const byCategory = {
  isByType: 1,
  isUseStock: 1,
  placeholderStock: 'Tồn kho',
  isConstraintPrice: 1,
  minPrice: 5000,
  isAlbum: 1,
  photoBySKU: 1,
  isConstraint: 1,
  image: 0,
  ImageByList: { Tivi: [{ code: `DISPLAY_${brands[0]?.name}`, name: 'Shelf', nameVN: 'Kệ trưng bày', numberIMG: 1 }] },
};

/** Two reports need the counts of other brands from another report, and send them, too. */
const countsOfOthers = 'Sau khi đếm theo ngành hàng';

/** Reports on displayed products whose rules the server sets. */
const displaysByRules: Menu[] = [
  [
    411,
    'Trưng bày theo cấu hình',
    'Số liệu, ghi chú, quầy kệ và hình ảnh',
    'displayandstockjwp',
    'sliders-h',
    bySettings,
  ],
  [412, 'Trưng bày các hãng', 'Số lượng, tồn kho, giá và hình ảnh', 'categorydisplayreport', 'th-list', byCategory],
  [413, 'Trưng bày theo danh sách', 'Danh sách của từng cửa hàng', 'displaystockhome', 'poll-h', categoryPhoto],
  [414, 'Trưng bày hãng và đối thủ', countsOfOthers, 'displaygln', 'exchange-alt'],
  [415, 'Trưng bày của hãng', countsOfOthers, 'displayzofra', 'tag'],
  [416, 'Trưng bày theo ngành hàng', 'Lọc theo hãng, ngành hàng và loại', 'displayqvz', 'filter'],
];

/**
 * These follow the reports on displayed products in the store's menu, because store spreads them
 * after displays and displaysByRules. Moving the spread changes SortList for everything behind it,
 * but no id.
 */
const stocks: Menu[] = [
  [251, 'Tồn kho', 'Số lượng của hãng', 'stockreport', 'warehouse'],
  [252, 'Kinh doanh và tồn kho', 'Theo từng hãng', 'velmarinventory', 'boxes'],
  [253, 'Tồn kho theo ngành hàng', 'Lọc theo hãng, ngành hàng và loại', 'stockoutqvz', 'filter'],
];

/** What other brands show in a store, with their prices. */
const otherBrands: Menu[] = [
  [291, 'Sản phẩm đối thủ', 'Số lượng, giá và tiền thưởng', 'displaycompetitor', 'balance-scale-right', enoughPhotos],
  [292, 'Hàng đối thủ trên kệ', 'Nhập trong danh sách', 'competitorreportferrox', 'list-ol', enoughPhotos],
  [293, 'Giá của đối thủ', 'Số lượng và giá', 'displaycompetitormyr', 'search-dollar', enoughPhotos],
];
/**
 * Plain texts are enough here; sharedDisplay wraps each of them in an object with an ItemName, so
 * a new position needs one more string and nothing else.
 */
const positions = ['Kệ chính', 'Đầu kệ', 'Khu trải nghiệm', 'Tủ kính'];
/**
 * Wrapped in the same way as the positions, and kept in this order in the settings.
 */
const reasons = ['Hết hàng', 'Không kinh doanh', 'Chờ hàng về'];
/**
 * The settings of report 128. The members that start with "key" hold names of fields and not
 * values: rows are grouped by CompetitorId and shown under CompetitorName, then divided by
 * category and subcategory. If a field is renamed in the rows, the text here has to follow, as the
 * compiler does not connect the two. JsonPosition and JsonReason are real arrays at this point,
 * despite their names, and are serialized together with the rest.
 */
const sharedDisplay = {
  keyGroup: 'CompetitorId',
  keyGroupName: 'CompetitorName',
  keyTab: 'CategoryId',
  keyTabName: 'CategoryName',
  keySubTabName: 'SubCategoryName',
  JsonPosition: positions.map((ItemName) => ({ ItemName })),
  JsonReason: reasons.map((ItemName) => ({ ItemName })),
};

/**
 * The settings of report 214, with one member for each step of the input. The titles are texts
 * that the user sees, while 'competitor' is an identifier and must not be translated.
 */
const pages = {
  products: { list: [{ name: 'competitor' }] },
  quantity: { title: 'Số lượng' },
  price: { title: 'Giá bán' },
};
/** Serials are also checked on the server. */
const ofThisMonth = { isCheckIMEISystem: 1, isCheckOldMonth: 1 };

/**
 * Only two of these carry settings. For the others menusOf writes '{}', so reportItem holds valid
 * JSON even where a tuple ends after its icon.
 */
const sales: Menu[] = [
  [212, 'Báo cáo số bán', 'Sản phẩm, khách hàng và hoá đơn', 'sellout', 'cash-register', ofThisMonth],
  [213, 'Số bán đối thủ', 'Theo hãng và ngành hàng', 'reportchecksell', 'balance-scale'],
  [214, 'Nhập nhanh số bán', 'Từng trang một', 'selloutinput', 'cart-plus', pages],
  [215, 'Đơn hàng nhập', 'Cửa hàng đặt nhà phân phối', 'sellin', 'truck-loading'],
];

/** Prices, promotions and what else happens in the market. */
const market: Menu[] = [
  [341, 'Giá thị trường', 'Của từng hãng', 'marketprice', 'tags'],
  [342, 'Giá đối thủ', 'Giá thực bán', 'pricecompetitor', 'tag', { netValue: 1, notCheckAll: 1 }],
  [
    343,
    'Chương trình khuyến mãi',
    'Của từng hãng',
    'promotion',
    'gift',
    { isCheckTitle: 1, isCheckImage: 1, limitPhoto: 3 },
  ],
  [344, 'Báo cáo thị trường', 'Vấn đề và mật độ khách hàng', 'market', 'store-alt'],
  [345, 'Giá khuyến mãi', 'Giảm giá và quà tặng', 'promotionprice', 'percent', { isByType: 1 }],
];
/**
 * Uses the same members as sharedDisplay, but for the warehouses of report 260: by dealer, then by
 * district, then by town. The district has no separate key, so DistrictName serves both as the key
 * and as the name of a tab; two districts with the same name would share one tab.
 */
const warehouseGroups = {
  keyGroup: 'DealerCode',
  keyGroupName: 'DealerName',
  keyTab: 'DistrictName',
  keyTabName: 'DistrictName',
  keySubTabName: 'TownName',
};

/**
 * The settings differ in spelling from report to report, for example isConstrainImage here and
 * isConstraint elsewhere. They are separate members, so neither name can stand in for the other.
 */
const checklists: Menu[] = [
  [361, 'Checklist trưng bày', 'Số lượng và nhận xét', 'displaylumora', 'clipboard-check'],
  [362, 'Checklist POSM', 'Có hay không', 'posmlumora', 'tasks'],
  [363, 'Nhân viên tại cửa hàng', 'Theo ngành hàng', 'fsmbyshop', 'users', { isCheckEnoughFSM: 1, limitPhoto: 1 }],
  [
    364,
    'Đào tạo nhân viên',
    'Theo nội dung và sản phẩm',
    'fsmbycontent',
    'chalkboard-teacher',
    { isConstrainImage: 1, image: 1, imageBySubCate: 1 },
  ],
];

/**
 * The choices that report 207 offers. The years are texts with ids of their own, so id 2 stands
 * for '2027' and the id is not the year. The vendors have only a name and no id.
 */
const furnishings = {
  dataSheet: {
    vendor: [{ nameVN: 'Xưởng mộc An Bình' }, { nameVN: 'Cơ khí Tân Tiến' }],
    year: [
      { id: 1, name: '2015' },
      { id: 2, name: '2027' },
    ],
  },
};

/** Reports on advertising material, shelves and decoration. */
const materials: Menu[] = [
  [371, 'Lắp đặt POSM', 'Số lượng và hình ảnh', 'inputpop', 'tools', displayPhotos],
  [372, 'POSM trên sản phẩm', 'Trưng bày và nhãn dán', 'posmdunmaro', 'tag', { ...displayPhotos, isDisplayTarget: 1 }],
  [373, 'Quầy kệ và decor', 'Kích thước và hình ảnh', 'decorform', 'ruler-combined'],
  [376, 'Triển khai vật liệu', 'Từ kho cá nhân', 'deploypop', 'people-carry'],
  [377, 'Lắp đặt vật liệu', 'Từ kho cá nhân', 'popbyshop', 'hammer'],
];

/** The reports of a store; the first three are to be done at every visit. */
const store: Menu[] = [
  [201, 'Hình ảnh trưng bày', 'Chụp theo khu vực', 'photogroup', 'camera', displayPhotos],
  [202, 'Báo cáo ghé thăm', 'Tình trạng cửa hàng', 'visitreport', 'clipboard-list', { isCheckImage: 1 }],
  [203, 'Hình ảnh theo hạng mục', 'Theo yêu cầu của từng cửa hàng', 'photobylist', 'th-large'],
  [204, 'Hình ảnh có nội dung', 'Ghi chú rồi chụp hình', 'phototag', 'comment-alt'],
  [205, 'Đánh dấu lỗi', 'Vẽ lên hình', 'photoedit', 'pen'],
  [206, 'Thông tin cửa hàng', 'Cập nhật thông tin', 'trackingstore', 'info-circle'],
  [24, 'Địa chỉ và liên hệ', 'Sửa khi cửa hàng thay đổi', 'uploadshopinfo', 'address-card'],
  [207, 'Phụ kiện cửa hàng', 'Trang thiết bị hiện có', 'accessories', 'couch', furnishings],
  ...displays,
  ...displaysByRules,
  ...stocks,
  ...otherBrands,
  [128, 'Trưng bày của cửa hàng', 'Mỗi lúc một người nhập', 'displaydefault', 'users-cog', sharedDisplay],
  [210, 'Hàng hết trên kệ', 'Còn hàng hay hết hàng', 'oosdefault', 'boxes'],
  [260, 'Kho hàng', 'Những kho phục vụ cửa hàng', 'warehousemain', 'warehouse', warehouseGroups],
  [261, 'Số capacity', 'Trong ngày', 'capacityreport', 'ruler-combined'],
  [211, 'Trưng bày đối thủ', 'Số lượng theo hãng', 'trackingreport', 'chart-pie', trackingOfOthers],
  ...trackings,
  [331, 'Model đối thủ', 'Theo ngành hàng', 'trackingcompetitor', 'mobile-alt'],
  [231, 'Khảo sát trưng bày', 'Trả lời từng hạng mục', 'audititems', 'tasks'],
  [232, 'Tiếp cận khách hàng', 'Số khách trong ngày', 'approach', 'users'],
  [233, 'Quầy kệ và nhân viên', 'Của từng hãng', 'surveyshelf', 'user-check'],
  [234, 'Khách trong ngày', 'Gửi nhiều lần', 'pgreport', 'chart-line'],
  [235, 'Ý kiến khách hàng', 'Trả lời theo nhóm', 'surveyctss', 'question-circle'],
  [242, 'Số bán trong ngày', 'Ghi trực tiếp vào hệ thống', 'selloutlumora', 'cash-register'],
  [241, 'Số bán theo hãng', 'Theo tháng và ngành hàng', 'homeinstoreshare', 'chart-bar'],
  [281, 'Chương trình trưng bày', 'Từng nhóm hạng mục', 'programmes', 'award'],
  [282, 'Trưng bày theo ngành hàng', 'Từng loại sản phẩm', 'programmesByCategory', 'layer-group'],
  [283, 'Gói trưng bày', 'Số IMEI và hình ảnh', 'programmesKWB', 'box-open'],
  [236, 'Biểu mẫu khảo sát', 'Của từng cửa hàng', 'adhoc', 'file-alt'],
  ...checklists,
  ...materials,
  ...sales,
  ...market,
  ...storeRecords,
  [471, 'Vấn đề tại cửa hàng', 'Theo trạng thái xử lý', 'issuestatus', 'notes-medical'],
  [
    381,
    'Vấn đề cửa hàng',
    'Hình ảnh và giải pháp',
    'issuereport',
    'exclamation-circle',
    { limitPhoto: 1, isNeedSolution: 1 },
  ],
  [209, 'Khảo sát khách hàng', 'Trang web', 'web', 'poll', 'web/page'],
];
/**
 * Gives 201, 202 and 203. The choice depends on position alone, so an item inserted at the top of
 * store becomes due at every visit and pushes 203 out.
 */
export const dueReports = store.slice(0, 3).map(([id]) => id);

/**
 * Returns the ids of a store's reports. Items of the edition's home are left out, because the home would show them once
 * for each store.
 */
export const storeReports = (edition: string) =>
  store.map(([id]) => id).filter((id) => !homeOf[edition]?.some(([other]) => other === id));

/** Returns the id of the report that a page sends, or 0. */
export const reportAt = (page: string) => store.find(([, , , route]) => route === page)?.[0] ?? 0;

/**
 * A list of its own, although it has one item, because the position of the list in menusOf decides
 * the value of byShop.
 */
const overtime: Menu[] = [[301, 'Đăng ký tăng ca', 'Sau giờ làm việc', 'overtime', 'clock']];

/**
 * Looks in the home first, so an id that is in both lists gets its home title. Items for
 * supervisors, additional items of an edition and overtime are not searched: 301 gives "Báo cáo
 * 301". An id that is unknown therefore still yields a text that can be shown.
 */
export const titleOf = (reportId: number) =>
  [...home, ...store].find(([id]) => id === reportId)?.[1] ?? `Báo cáo ${reportId}`;

/** Pages that get the user's data only if their address contains "appShare". */
const webViews: Menu[] = [
  [161, 'Trang của tôi', 'Biết người xem', 'webview', 'id-card', 'web/page?from=https&appShare='],
  [162, 'Trang chung', 'Dành cho mọi người', 'webview', 'newspaper', 'web/page?from=https'],
];

/** Additional items in the home menus of some editions. */
const homeOf: Record<string, Menu[]> = {
  // Opens nothing. If it is there, the home can show the stores of the day.
  myrro: [[24, 'Hôm nay', 'Cửa hàng trong ngày', '', 'store']],
  gln: [[163, 'Trang của GLN', 'Có màn hình riêng', 'WebView', 'globe-asia', 'web/page']],
  volna: webViews,
  dv: webViews,
  bellun: webViews,
};
/**
 * Kept apart from home so that it can follow the additional items of an edition; menusOf appends
 * it last. The route has to keep this spelling, since it is passed on as it stands.
 */
const gallery: Menu = [164, 'Hình trên máy', 'Theo cửa hàng hoặc theo ngày', 'gallary', 'photo-video'];

/** Returns the address of a web page. The application opens it only if it contains "https". */
const pageAt = (base: string, path: string) => base + path + (path.includes('?') ? '' : '?from=https&data=');

/** Returns the home menu of a role, with its main tasks first. Leaders visit stores, too. */
function homeFor(groupType: string, own: Menu[]): Menu[] {
  // The cast tells the compiler that there is at least one item. That holds because menusOf starts
  // the list with home, which is never empty.
  const [stores, ...others] = own as [Menu, ...Menu[]];
  // The list of stores stays on top, the supervisors' items come next, and everything else follows
  // in its old order. Nothing is dropped, so leaders also keep the items that other roles have.
  if (leads(groupType)) return [stores, ...forSupervisors, ...others];
  // The filter compares tuples by identity and not by id. A copy of officeCalendar with the same
  // content would stay in the list, and the calendar would then appear twice. Roles other than the
  // office get their list unchanged.
  return groupType === 'office' ? [officeCalendar, ...own.filter((menu) => menu !== officeCalendar)] : own;
}

/** The menus of a role; `base` is the address under which its application reaches the server. */
export function menusOf(groupType: string, base: string, edition = 'demo'): MenuRow[] {
  // An edition without an entry in homeOf, such as the default 'demo', adds nothing. The
  // additional items come before the gallery, and for leaders both end up behind the supervisors'
  // items.
  const own = [...home, ...(homeOf[edition] ?? []), gallery];
  // The order is part of the result, because the index of each list becomes byShop: 0 for the
  // home, 1 for the reports of a store and 2 for overtime. Swapping two lists would move their
  // items to another place in the application.
  const groups = [homeFor(groupType, own), store, overtime];
  // SortList starts again at 1 in each list. Settings that are a string become an address, so
  // 'web/page' ends in '?from=https&data=', while a path that already has a query is only put
  // behind the base. Objects become JSON text. The type check has to come first, because
  // JSON.stringify would put quotation marks around a path.
  return groups.flatMap((menus, byShop) =>
    menus.map(([id, menuNameVN, menuName, pageName, iconName, settings], index) => ({
      id,
      menuNameVN,
      menuName,
      pageName,
      tableName: null,
      reportItem: typeof settings === 'string' ? pageAt(base, settings) : JSON.stringify(settings ?? {}),
      iconName,
      iconType: 'font-awesome-5',
      byShop,
      SortList: index + 1,
    })),
  );
}
