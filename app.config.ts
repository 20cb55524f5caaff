import type { ExpoConfig } from 'expo/config'

/** Returns undefined for an empty setting, such as in a copy of .env.example. */
const setting = (name: string) => process.env[name] || undefined

const APP_ID = setting('APP_ID') ?? 'org.example.zuridor'
const LINK_SCHEMES = ['zuRidor', 'zuridor']
const BRAND = '#fa541c'

const redirectUrl = setting('IDENTITY_REDIRECT_URL') ?? `${APP_ID}://auth`
const [redirectScheme] = redirectUrl.split(':')
if (LINK_SCHEMES.includes(redirectScheme) || redirectScheme.startsWith('http')) {
  // Otherwise Android would ask which activity should open each app link, and the sign-in might not return.
  throw new Error(`IDENTITY_REDIRECT_URL needs a scheme of its own, such as ${APP_ID}://auth`)
}

const isProduction = setting('ENV_NAME') === 'Prod'
if (isProduction && !setting('PRODUCTION_SIGN_IN_SCOPE')) {
  throw new Error('PRODUCTION_SIGN_IN_SCOPE is missing: without it nobody can sign in when ENV_NAME is Prod')
}

// Without a slash at its end, because some requests append their path to it.
const apiUrl = setting('API_BASE_URL')?.replace(/\/+$/, '')
const usableUrl = isProduction ? /^https:\/\/[^/\s]\S*$/ : /^(https?:\/\/[^/\s]\S*)?$/
if (!usableUrl.test(apiUrl ?? '')) {
  // Otherwise the app would only say "Login failed".
  throw new Error('API_BASE_URL needs the whole URL of the back end, such as https://api.company.com')
}

const portals = (setting('DEEP_LINKS_PREFIXES') ?? '').split(/[\s,]+/).filter(Boolean)
if (!portals.every((url) => /^https:\/\/[^/]+\/?$/.test(url))) {
  throw new Error('DEEP_LINKS_PREFIXES needs URLs such as https://staff.company.com, separated by commas')
}
const portalHosts = portals.map((url) => new URL(url).host)

// Free developer accounts cannot sign apps with push messages or links of a portal. Builds for a local back
// end, which has no https, do without them.
const hasCompany = apiUrl?.startsWith('https://')

const fontFace = (name: string, weight: number) => ({
  fontFamily: `SanFranciscoDisplay-${name}`,
  fontDefinitions: [{ path: `./src/assets/fonts/SanFranciscoDisplay-${name}.ttf`, weight }],
})

/**
 * The texts of `infoPlist` below in another language. Inside `ios`, because Android's release build fails on
 * translations without an original.
 */
const accessTexts = (camera: string, microphone: string, photos: string, savedPhotos: string) => ({
  ios: {
    NSCameraUsageDescription: camera,
    NSMicrophoneUsageDescription: microphone,
    NSPhotoLibraryUsageDescription: photos,
    NSPhotoLibraryAddUsageDescription: savedPhotos,
  },
})

const config: ExpoConfig = {
  name: 'zuRidor',
  slug: 'zuridor',
  version: setting('APP_VERSION') ?? '1.0.0',
  scheme: LINK_SCHEMES,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber: setting('BUILD_NUMBER') ?? '1',
    googleServicesFile: './native/GoogleService-Info.plist',
    // Even an empty list needs a paid developer account.
    associatedDomains:
      hasCompany && portalHosts.length ? portalHosts.map((host) => `applinks:${host}`) : undefined,
    infoPlist: {
      // Otherwise iOS does not ask native/status-bar for the style of the status bar.
      UIViewControllerBasedStatusBarAppearance: true,
      // Otherwise Firebase also reports the path of each request by itself, with the secret of an invitation.
      firebase_performance_instrumentation_enabled: false,
      // Languages of the system's screens in the app, such as the camera and the file viewer.
      CFBundleLocalizations: ['en', 'vi', 'id', 'th', 'zh-Hans', 'zh-Hant'],
      NSCameraUsageDescription: 'zuRidor uses the camera to take photos and videos and to enroll your face.',
      NSMicrophoneUsageDescription: 'zuRidor uses the microphone for videos and voice questions.',
      NSPhotoLibraryUsageDescription:
        'zuRidor uses your photos to share them in posts, comments and requests.',
      // The system's share sheet offers to save a picture, which crashes an app without this text.
      NSPhotoLibraryAddUsageDescription: 'zuRidor saves a picture to your photos when you choose to.',
    },
  },
  android: {
    package: APP_ID,
    versionCode: Number(setting('BUILD_NUMBER') ?? 1),
    googleServicesFile: './native/google-services.json',
    adaptiveIcon: { foregroundImage: './src/assets/app/mark.png', backgroundColor: BRAND },
    // A restored backup would contain the encrypted store without its key, which never leaves the phone.
    allowBackup: false,
    intentFilters: portalHosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: portalHosts.map((host) => ({ scheme: 'https', host })),
          },
        ]
      : [],
    permissions: ['android.permission.CAMERA', 'android.permission.RECORD_AUDIO'],
    // Permissions that libraries request, but the app does not use.
    blockedPermissions: [
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  locales: {
    vi: accessTexts(
      'zuRidor dùng camera để chụp ảnh, quay video và đăng ký khuôn mặt của bạn.',
      'zuRidor dùng micro để quay video và hỏi bằng giọng nói.',
      'zuRidor dùng ảnh của bạn để chia sẻ trong bài viết, bình luận và yêu cầu.',
      'zuRidor lưu ảnh vào thư viện ảnh khi bạn chọn lưu.',
    ),
    id: accessTexts(
      'zuRidor memakai kamera untuk mengambil foto dan video serta mendaftarkan wajah Anda.',
      'zuRidor memakai mikrofon untuk video dan pertanyaan suara.',
      'zuRidor memakai foto Anda untuk dibagikan di postingan, komentar, dan permintaan.',
      'zuRidor menyimpan gambar ke galeri foto saat Anda memilih untuk menyimpannya.',
    ),
    th: accessTexts(
      'zuRidor ใช้กล้องเพื่อถ่ายรูปภาพและวิดีโอ และเพื่อลงทะเบียนใบหน้าของคุณ',
      'zuRidor ใช้ไมโครโฟนสำหรับวิดีโอและการถามด้วยเสียง',
      'zuRidor ใช้รูปภาพของคุณเพื่อแชร์ในโพสต์ ความคิดเห็น และคำขอ',
      'zuRidor บันทึกรูปภาพลงในคลังรูปภาพเมื่อคุณเลือกบันทึก',
    ),
    'zh-Hans': accessTexts(
      'zuRidor 使用相机拍摄照片和视频，以及录入你的人脸。',
      'zuRidor 使用麦克风录制视频和语音提问。',
      'zuRidor 使用你的照片，以便在帖子、评论和申请中分享。',
      '当你选择保存图片时，zuRidor 会将图片存入你的相册。',
    ),
    'zh-Hant': accessTexts(
      'zuRidor 使用相機拍攝照片和影片，以及登錄你的臉部。',
      'zuRidor 使用麥克風錄製影片和語音提問。',
      'zuRidor 使用你的照片，以便在貼文、留言和申請中分享。',
      '當你選擇儲存圖片時，zuRidor 會將圖片存到你的相簿。',
    ),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // The Swift package of Firebase does not support static frameworks, which the plugin needs. So stay on
    // version 26 of @react-native-firebase: from 27 on, Firebase exists only as a Swift package.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    // Writes the build id into the app. Without it the crash reporter ends the app at launch.
    '@react-native-firebase/crashlytics',
    // Plugins run from the last one up, so this removes what the next one adds.
    ...(hasCompany ? [] : ['./native/withoutPush']),
    ['expo-notifications', { icon: './src/assets/app/notification.png', color: BRAND }],
    // Makes Android use the colour above. The build fails while the messaging library defines another one.
    '@react-native-firebase/messaging',
    ['react-native-app-auth', { redirectUrls: [redirectUrl] }],
    [
      'expo-splash-screen',
      { backgroundColor: '#f15a22', image: './src/assets/images/logo.png', imageWidth: 100 },
    ],
    ['expo-media-library', { granularPermissions: ['photo', 'video'] }],
    ['expo-audio', { enableBackgroundPlayback: false }],
    ['expo-secure-store', { faceIDPermission: false }],
    // Fonts loaded by script have no bold and italic styles on Android, which then uses the system font.
    [
      'expo-font',
      {
        android: {
          fonts: [
            fontFace('Light', 300),
            fontFace('Regular', 400),
            fontFace('Medium', 500),
            fontFace('Semibold', 600),
            fontFace('Bold', 700),
          ],
        },
      },
    ],
    './native/withBackgroundTask',
    './native/withGifDecoder',
    './native/withHttpClient',
    './native/withLatestIntent',
    './native/withLightNavigationBar',
    './native/withPortraitLock',
    './native/withWholeTexts',
    './native/withoutNeedlessStarts',
    './native/withoutSplashFade',
    './native/withoutTouchCrash',
    [
      './native/withSignedUpdates',
      {
        publicKey: setting('UPDATE_PUBLIC_KEY'),
        androidKey: setting('REVOPUSH_ANDROID_DEPLOYMENT_KEY'),
        iosKey: setting('REVOPUSH_IOS_DEPLOYMENT_KEY'),
      },
    ],
    // Last, so that it runs first: scene support fails if another plugin has changed the AppDelegate.
    [
      'expo-build-properties',
      {
        ios: {
          // An app built with Xcode 27 crashes at launch without scenes.
          enableSceneSupport: true,
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBCrashlytics',
            'RNFBMessaging',
            'RNFBPerf',
            'RNFBRemoteConfig',
          ],
        },
      },
    ],
  ],
  // Read by the app's build configuration on phones. See .env.example for the meaning of each setting.
  extra: {
    ...Object.fromEntries(
      [
        'ENV_NAME',
        'AIRBRIDGE_LINKS',
        'AIRBRIDGE_HOSTS',
        'GIPHY_API_KEY_ANDROID',
        'GIPHY_API_KEY_IOS',
        'GIF_MEDIA_HOSTS',
        'REVOPUSH_ANDROID_DEPLOYMENT_KEY',
        'REVOPUSH_IOS_DEPLOYMENT_KEY',
        'IDENTITY_ISSUER',
        'AZURE_TENANT_ID',
        'AZURE_MOBILE_CLIENT_ID',
        'AZURE_CLIENT_ID',
        'PRODUCTION_SIGN_IN_SCOPE',
        'QUIBO_HOST',
        'TEAMS_HOST',
        'YOUTUBE_HOST',
        'RECEPTION_PHONE_NUMBER',
        'IT_SUPPORT_SERVICE_ID',
        'IT_HELPDESK_PHONE_NUMBER',
        'UPDATE_PUBLIC_KEY',
        'COMPANY_MAIL_DOMAIN',
        'COMPANY_NEWS_GROUP_ID',
        'MAP_SHORT_LINK_PREFIX',
        'PARCEL_TRACKING_PAGE',
        'STORED_IMAGE_URL_PREFIX',
        'CHART_SCRIPT_CDN_ORIGIN',
        'PAGE_SCRIPT_CDN_ORIGIN',
      ].map((name) => [name, setting(name)]),
    ),
    API_BASE_URL: apiUrl,
    DEEP_LINKS_PREFIXES: portalHosts.map((host) => `https://${host}`).join(),
    IDENTITY_REDIRECT_URL: redirectUrl,
  },
}

export default config
