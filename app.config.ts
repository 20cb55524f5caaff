import type { ExpoConfig } from 'expo/config'

const config: ExpoConfig = {
  name: 'zuRidor',
  slug: 'zuridor',
  version: '1.0.0',
  scheme: ['zuRidor', 'zuridor'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'org.example.zuridor',
    googleServicesFile: './native/GoogleService-Info.plist',
    infoPlist: {
      NSCameraUsageDescription: 'zuRidor uses the camera to take photos and videos and to enroll your face.',
      NSMicrophoneUsageDescription: 'zuRidor uses the microphone for videos and voice questions.',
      NSPhotoLibraryUsageDescription:
        'zuRidor uses your photos to share them in posts, comments and requests.',
    },
  },
  android: {
    package: 'org.example.zuridor',
    googleServicesFile: './native/google-services.json',
    permissions: ['android.permission.CAMERA', 'android.permission.RECORD_AUDIO'],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking: ['RNFBApp'] } }],
    '@react-native-firebase/app',
    'expo-notifications',
    ['react-native-app-auth', { redirectUrls: ['zuridor://login'] }],
    [
      'expo-splash-screen',
      { backgroundColor: '#f15a22', image: './src/assets/images/logo.png', imageWidth: 100 },
    ],
    [
      './native/withSignedUpdates',
      {
        publicKey: process.env.UPDATE_PUBLIC_KEY,
        androidKey: process.env.REVOPUSH_ANDROID_DEPLOYMENT_KEY,
        iosKey: process.env.REVOPUSH_IOS_DEPLOYMENT_KEY,
      },
    ],
  ],
  // Read by the app's build configuration on phones; each build sets its own through the environment.
  extra: Object.fromEntries(
    [
      'API_BASE_URL',
      'ENV_NAME',
      'DEEP_LINKS_PREFIXES',
      'AIRBRIDGE_LINKS',
      'GIPHY_API_KEY_ANDROID',
      'GIPHY_API_KEY_IOS',
      'REVOPUSH_ANDROID_DEPLOYMENT_KEY',
      'REVOPUSH_IOS_DEPLOYMENT_KEY',
      'AZURE_TENANT_ID',
      'AZURE_MOBILE_CLIENT_ID',
      'AZURE_CLIENT_ID',
      'APP_VERSION',
      'QUIBO_HOST',
      'TEAMS_HOST',
      'YOUTUBE_HOST',
      'RECEPTION_PHONE_NUMBER',
      'PRODUCTION_SIGN_IN_SCOPE',
      'IDENTITY_REDIRECT_URL',
      'UPDATE_PUBLIC_KEY',
      'COMPANY_MAIL_DOMAIN',
      'STORED_IMAGE_URL_PREFIX',
    ].map((name) => [name, process.env[name]]),
  ),
}

export default config
