const env = process.env
const weights = ['Regular', 'Medium', 'SemiBold', 'Bold']
const pretendard = weights.map(
  weight => `./node_modules/pretendard/dist/public/static/Pretendard-${weight}.otf`,
)

const kakaoNativeAppKey = env.EXPO_PUBLIC_KAKAO_NATIVE_APP_KEY
const hasFirebase = Boolean(env.GOOGLE_SERVICES_JSON && env.GOOGLE_SERVICE_INFO_PLIST)

const plugins = [
  ['expo-font', { fonts: pretendard }],
  'expo-secure-store',
  'expo-notifications',
  'expo-apple-authentication',
  [
    'expo-tracking-transparency',
    { userTrackingPermission: '맞춤형 프로젝트와 혜택을 안내하기 위해 사용돼요.' },
  ],
]
if (hasFirebase) plugins.push('@react-native-firebase/app')
if (kakaoNativeAppKey) {
  plugins.push([
    '@react-native-kakao/core',
    {
      nativeAppKey: kakaoNativeAppKey,
      android: { authCodeHandlerActivity: true, forwardKakaoLinkIntentFilterToMainActivity: true },
      ios: { handleKakaoOpenUrl: true },
    },
  ])
}

/** @type {import('expo/config').ExpoConfig} */
const config = {
  name: '톨바네',
  slug: 'tolvane',
  version: '2.2.4',
  scheme: 'tolvane',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  android: {
    package: env.ANDROID_PACKAGE ?? 'app.tolvane',
    googleServicesFile: env.GOOGLE_SERVICES_JSON,
    permissions: ['android.permission.SCHEDULE_EXACT_ALARM'],
  },
  ios: {
    bundleIdentifier: env.IOS_BUNDLE_ID ?? 'app.tolvane',
    googleServicesFile: env.GOOGLE_SERVICE_INFO_PLIST,
    usesAppleSignIn: true,
    entitlements: { 'com.apple.developer.usernotifications.time-sensitive': true },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins,
}

module.exports = config
