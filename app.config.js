const { CodeGenerator, withAndroidManifest, withMainActivity, withPodfile } = require('expo/config-plugins')
const { version } = require('./package.json')
const paymentApps = require('./src/Model/paymentApps.json')

const env = process.env
const pictures = './src/Resource/AppIcon'
const purple = '#654CF0'

const weights = ['Regular', 'Medium', 'SemiBold', 'Bold']
const pretendard = weights.map(
  weight => `./node_modules/pretendard/dist/public/static/Pretendard-${weight}.otf`,
)

const kakaoNativeAppKey = env.EXPO_PUBLIC_KAKAO_NATIVE_APP_KEY
/** A store takes each build's number once. */
const buildNumber = env.BUILD_NUMBER || '1'
const hasFirebase = Boolean(env.GOOGLE_SERVICES_JSON && env.GOOGLE_SERVICE_INFO_PLIST)

const texts = {
  microphone: '음성 녹음이 필요한 프로젝트에 참여할 때 마이크를 사용해요.',
  photos: '투표와 프로젝트에 올릴 사진을 고를 때 사용해요.',
  savedPhotos: '프로젝트 폼의 사진을 저장할 때 사용해요.',
  camera: '프로젝트 설문에 사진을 찍어 올릴 때 사용해요.',
  tracking: '맞춤형 프로젝트와 혜택을 안내하기 위해 사용돼요.',
}

/** iPhones tell whether an app is there only for schemes that are named here, 50 at most. */
const gatewaySchemes = new Set(paymentApps.gatewaySchemes)
const furtherSchemes = paymentApps.apps
  .filter(({ schemes }) => !schemes.some(scheme => gatewaySchemes.has(scheme)))
  .map(({ schemes: [first] }) => first)
/** Android tells it only for packages that are named here. The payment kit asks about some that no link of the store opens. */
const paymentPackages = new Set([
  ...paymentApps.apps.map(({ android }) => android),
  ...paymentApps.furtherGatewayPackages,
])
const kakaoSchemes = ['kakaokompassauth', 'kakaolink', 'kakaoplus']

/**
 * The links that open the app where it is installed: everything below the one prefix, and only the root page of the
 * other, whose site also holds the terms and guides that the app shows.
 */
const below = env.EXPO_PUBLIC_WEB_ONELINK_URL_PREFIX && new URL(env.EXPO_PUBLIC_WEB_ONELINK_URL_PREFIX)
const rootOf =
  env.EXPO_PUBLIC_WEB_DYNAMICLINK_URL_PREFIX && new URL(env.EXPO_PUBLIC_WEB_DYNAMICLINK_URL_PREFIX)
const linkPlaces = [
  ...(below ? [{ scheme: 'https', host: below.host, pathPrefix: below.pathname }] : []),
  ...(rootOf ? [{ scheme: 'https', host: rootOf.host, path: rootOf.pathname }] : []),
]

/** Secure storage and the attribution kit both bring backup rules: those of the storage hold. */
const withOwnBackupRules = config =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { manifest } = modResults
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools'
    manifest.application[0].$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules'
    return { ...rest, modResults }
  })

/** Adds lines to a native file, below the one that `anchor` finds; where there is none it fails. */
const withLines = (withFile, lines) => config =>
  withFile(config, ({ modResults, ...rest }) => {
    const { contents } = CodeGenerator.mergeContents({ src: modResults.contents, offset: 1, ...lines })
    return { ...rest, modResults: { ...modResults, contents } }
  })

/** As Swift packages, each library would bring a copy of Firebase's core along, and the app wouldn't link. */
const withFirebaseAsPods = withLines(withPodfile, {
  anchor: /^prepare_react_native_project!/,
  tag: 'firebase-as-pods',
  newSrc: '$RNFirebaseDisableSPM = true',
  comment: '#',
})

/** The attribution kit reads a link from the activity's intent, which would stay the one that started the app. */
const withNewestIntent = withLines(withMainActivity, {
  anchor: /^class MainActivity /,
  tag: 'newest-intent',
  newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`,
  comment: '  //',
})

const plugins = [
  ['expo-font', { fonts: pretendard }],
  [
    'expo-splash-screen',
    { image: `${pictures}/icon-foreground.png`, imageWidth: 240, backgroundColor: purple },
  ],
  [
    'expo-build-properties',
    {
      ios: {
        useFrameworks: 'static',
        // The attribution kit's pod finds React's headers only outside of a framework.
        forceStaticLinking: ['react-native-appsflyer'],
        // Without it, an app that was built with Xcode 27 ends at its start.
        enableSceneSupport: true,
      },
      android: {
        // Unset, the kit's packages are looked for only where all others come from.
        extraMavenRepos: env.KAKAO_PACKAGE_REPOSITORY ? [env.KAKAO_PACKAGE_REPOSITORY] : [],
        manifestQueries: { package: [...paymentPackages] },
        // Some forms and card companies' pages have no `https`.
        usesCleartextTraffic: true,
      },
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  'react-native-appsflyer',
  withOwnBackupRules,
  withNewestIntent,
  withFirebaseAsPods,
  ['expo-notifications', { icon: `${pictures}/notification.png`, color: purple }],
  '@react-native-firebase/messaging',
  'expo-apple-authentication',
  ['expo-tracking-transparency', { userTrackingPermission: texts.tracking }],
  [
    'expo-image-picker',
    {
      photosPermission: texts.photos,
      cameraPermission: texts.camera,
      microphonePermission: texts.microphone,
    },
  ],
  ['react-native-permissions', { iosPermissions: ['Microphone'] }],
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
  version,
  scheme: 'tolvane',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${pictures}/icon.png`,
  platforms: ['ios', 'android', 'web'],
  android: {
    package: env.EXPO_PUBLIC_ANDROID_PACKAGE_ID ?? 'app.tolvane',
    versionCode: Number(buildNumber),
    googleServicesFile: env.GOOGLE_SERVICES_JSON,
    adaptiveIcon: {
      foregroundImage: `${pictures}/icon-foreground.png`,
      monochromeImage: `${pictures}/icon-monochrome.png`,
      backgroundColor: purple,
    },
    permissions: [
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.RECORD_AUDIO',
      'android.permission.MODIFY_AUDIO_SETTINGS',
    ],
    blockedPermissions: [
      // A web page's file field offers the camera only in an app that doesn't declare it.
      'android.permission.CAMERA',
      // Only the developers' build draws over other apps.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkPlaces.map(data => ({
      action: 'VIEW',
      autoVerify: true,
      data,
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  ios: {
    bundleIdentifier: env.EXPO_PUBLIC_IOS_BUNDLE_ID ?? 'app.tolvane',
    buildNumber,
    config: { usesNonExemptEncryption: false },
    googleServicesFile: env.GOOGLE_SERVICE_INFO_PLIST,
    usesAppleSignIn: true,
    associatedDomains: linkPlaces.length
      ? [...new Set(linkPlaces.map(({ host }) => `applinks:${host}`))]
      : undefined,
    entitlements: { 'com.apple.developer.usernotifications.time-sensitive': true },
    infoPlist: {
      CFBundleDevelopmentRegion: 'ko',
      CFBundleLocalizations: ['ko'],
      LSApplicationQueriesSchemes: [...gatewaySchemes, ...furtherSchemes, ...kakaoSchemes],
      NSPhotoLibraryAddUsageDescription: texts.savedPhotos,
      // Pages without `https` on iPhones. The second one, for the local platform, holds only if it is named along.
      NSAppTransportSecurity: { NSAllowsArbitraryLoadsInWebContent: true, NSAllowsLocalNetworking: true },
    },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins,
}

module.exports = config
