import type { ExpoConfig } from 'expo/config';
import { editionOf, editions } from './src/editions/config/editions.ts';

const { code, name, color, tracker } = editionOf(process.env.EXPO_PUBLIC_EDITION || 'demo');
const codes: string[] = Object.values(editions).map((edition) => edition.code);
// The build for flows serves every edition.
if (!codes.includes(code) && !process.env.EXPO_PUBLIC_LAB) {
  console.warn(
    `No edition has the code "${code}": this is the demonstration under that name. Codes: ${codes.join(', ')}`,
  );
}
const id = `vn.quellora.${code}`;

const camera = `${name} dùng máy ảnh để chụp hình chấm công và báo cáo. Bật lại trong Cài đặt > Quyền riêng tư > Máy ảnh > ${name}.`;
const photos = `${name} lưu hình báo cáo vào thư viện ảnh. Bật lại trong Cài đặt > Quyền riêng tư > Ảnh > ${name}.`;
const tracked = tracker ? ' và ghi nhận nơi bạn làm việc' : '';
const location = `${name} dùng vị trí để chấm công tại cửa hàng${tracked}. Bật lại trong Cài đặt > Quyền riêng tư > Dịch vụ định vị > ${name}.`;
const microphone = `${name} dùng micrô khi quay video. Bật lại trong Cài đặt > Quyền riêng tư > Micrô > ${name}.`;
const contacts = `${name} đọc danh bạ khi bạn chọn người liên hệ từ đó. Bật lại trong Cài đặt > Quyền riêng tư > Danh bạ > ${name}.`;
// Never shown, but Apple refuses an upload without it, because the library for positions can read motion, too.
const motion = `${name} không đọc dữ liệu chuyển động của bạn.`;
const faceId = `${name} dùng Face ID để đăng nhập lại và mở bảng lương. Bật lại trong Cài đặt > Face ID & Mật mã > ${name}.`;

/** Positions are heard while the application is left. */
const isTrackedAway = tracker?.when === 'away';

/** Packages over the air must be signed: a build without a certificate takes none. The path starts at this folder. */
const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
const updates: ExpoConfig['updates'] =
  url && codeSigningCertificate
    ? {
        url,
        codeSigningCertificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // The application asks the user first.
        checkAutomatically: 'NEVER',
      }
    : { enabled: false };

/** Addresses to which a sign-in at Google or Facebook brings the user back. */
const { EXPO_PUBLIC_FACEBOOK_ID: facebookId } = process.env;
const scheme = facebookId ? [id, `fb${facebookId}`] : id;

const config: ExpoConfig = {
  name,
  slug: 'quellora',
  scheme,
  version: '1.0.0',
  orientation: 'portrait',
  icon: './src/Themes/Images/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates,
  ios: {
    bundleIdentifier: id,
    buildNumber: '1',
    supportsTablet: true,
    userInterfaceStyle: 'automatic',
    // The schemes are those that the application asks the phone about before it opens them.
    infoPlist: {
      LSApplicationQueriesSchemes: ['tel', 'itms-services'],
      // The language of the system's own words in the application, as on the buttons of its camera.
      CFBundleDevelopmentRegion: 'vi',
      // Firebase only gives out push tokens. It must not change how the application receives messages.
      FirebaseAppDelegateProxyEnabled: false,
    },
    // Firebase's settings of this edition; without them the server gets the token of Apple's push service.
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST,
    // Apple refuses an upload that does not say why it reads the free space, which the library for files does.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1', '85F4.1'],
        },
      ],
    },
  },
  android: {
    package: id,
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './src/Themes/Images/launcher.png', backgroundColor: color },
    permissions: ['POST_NOTIFICATIONS', 'ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'CAMERA'],
    // Libraries ask for more than is used: pictures are chosen in the system's own library.
    blockedPermissions: [
      'RECORD_AUDIO',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'SYSTEM_ALERT_WINDOW',
      'WRITE_CONTACTS',
    ],
    // The push service's settings of this edition; without them a phone gets no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  web: { bundler: 'metro', output: 'single', lang: 'vi', themeColor: color },
  experiments: { reactCompiler: true },
  plugins: [
    './plugins/withAppName.js',
    './plugins/withAppTheme.js',
    './plugins/withDialler.js',
    './plugins/withGradleSettings.js',
    './plugins/withoutFetch.js',
    './plugins/withOldStorage.js',
    './plugins/withPlainStart.js',
    './plugins/withReleaseKey.js',
    './plugins/withStatusBar.js',
    './plugins/withTappedMessages.js',
    './plugins/withUprightTablets.js',
    'expo-sqlite',
    'expo-updates',
    'expo-secure-store',
    ['expo-splash-screen', { image: './src/Themes/Images/mark.png', backgroundColor: color }],
    ['expo-camera', { cameraPermission: camera, microphonePermission: microphone, barcodeScannerEnabled: true }],
    ['expo-image-picker', { cameraPermission: camera, photosPermission: photos }],
    ['expo-media-library', { photosPermission: photos, savePhotosPermission: photos, granularPermissions: ['photo'] }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: location,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: motion,
        locationFullAccuracyPermission: false,
        isIosBackgroundLocationEnabled: isTrackedAway,
        isAndroidForegroundServiceEnabled: isTrackedAway,
      },
    ],
    ['expo-contacts', { contactsPermission: contacts }],
    ['expo-local-authentication', { faceIDPermission: faceId }],
    // Without a white sign of their own the messages of the push service show a grey square.
    ['expo-notifications', { icon: './src/Themes/Images/mark.png', color }],
    // Without any key a map ends the application on Android; with a wrong one it only has no ground.
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY || 'none' }],
  ],
};

export default config;
