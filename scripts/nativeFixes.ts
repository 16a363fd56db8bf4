import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withPlugins,
} from 'expo/config-plugins';
import { fixGenerated, fixPackages } from './fixPackages';

/** Completes the generated native projects. Named first among the plugins, it runs after all others. */
const withNativeFixes: ConfigPlugin = (config) =>
  withPlugins(config, [
    [withFiles, 'android'],
    [withFiles, 'ios'],
    withApplication,
    withLooks,
    withReleaseKey,
    withSwitches,
  ]);

export default withNativeFixes;

const withFiles: ConfigPlugin<'android' | 'ios'> = (config, system) =>
  withDangerousMod(config, [
    system,
    (mod) => {
      fixPackages(mod.modRequest.projectRoot);
      fixGenerated(mod.modRequest.projectRoot, system, mod.android?.package);
      return mod;
    },
  ]);

// AndroidManifest.xml

/** What packages would otherwise decide about the application. */
const fixedForApp = {
  // Set to Uyghur or Arabic, phones would mirror the app, and a calendar choose another date than the one touched.
  'android:supportsRtl': 'false',
  // Since Android 11 the app may end when a map closes, whose library frees memory by untagged addresses
  // (react-native-amap3d #742).
  'android:allowNativeHeapPointerTagging': 'false',
};

/** For any of these changes Android would take the app's screen and draw another, back at the first page. */
const drawnAnew = [
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'locale',
  'layoutDirection',
  'colorMode',
  'navigation',
];

/** What keeps a call alive in the background; a type for which the build has no permission would end the app. */
const callService = {
  'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
  'android:exported': 'false' as const,
  'android:foregroundServiceType': 'microphone',
};

const withApplication: ConfigPlugin = (config) => {
  const hearsCalls = config.android?.permissions?.includes('android.permission.FOREGROUND_SERVICE_MICROPHONE');
  return withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    Object.assign(app.$, fixedForApp, { 'tools:replace': Object.keys(fixedForApp).join() });
    const screen = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const known = screen.$['android:configChanges']?.split('|') ?? [];
    screen.$['android:configChanges'] = [...new Set([...known, ...drawnAnew])].join('|');
    const others = app.service?.filter(({ $ }) => $['android:name'] !== callService['android:name']) ?? [];
    app.service = hearsCalls ? [...others, { $: callService }] : others;
    return mod;
  });
};

// styles.xml

const theme = AndroidConfig.Styles.getAppThemeGroup();
const textBox = { name: 'AppTextBox', parent: 'Widget.AppCompat.EditText' };

/** What phones would otherwise decide about the look. */
const looks = [
  // Xiaomi's would paint the app dark at night, texts and pictures each in a way of its own.
  { parent: theme, name: 'android:forceDarkAllowed', value: 'false' },
  // Android 15 makes the lines of text boxes higher than React Native measures them, and cuts what is typed.
  { parent: theme, name: 'editTextStyle', value: `@style/${textBox.name}` },
  { parent: textBox, name: 'android:elegantTextHeight', value: 'false' },
  { parent: textBox, name: 'android:useLocalePreferredLineHeightForMinimum', value: 'false' },
];

const withLooks: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    for (const item of looks) AndroidConfig.Styles.assignStylesValue(mod.modResults, { add: true, ...item });
    return mod;
  });

// build.gradle

/** The generated project signs releases with the debug key, which everybody has. */
const releaseSigning = `
        release {
            storeFile System.getenv('ANDROID_KEYSTORE') ? file(System.getenv('ANDROID_KEYSTORE')) : null
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }`;

function signed(gradle: string): string {
  if (gradle.includes(releaseSigning)) return gradle;
  const result = gradle
    .replace('signingConfigs {', `signingConfigs {${releaseSigning}`)
    .replace(/(buildTypes \{.*?release \{.*?signingConfigs\.)debug/s, '$1release');
  if (!result.includes('signingConfig signingConfigs.release')) throw new Error('build.gradle signs no releases');
  return result;
}

const withReleaseKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = signed(mod.modResults.contents);
    return mod;
  });

// gradle.properties

const switches = {
  // The departments of a large firm would fill the 6 MB that the key-value store has otherwise.
  AsyncStorage_db_size_in_MB: '50',
  // Only heat maps need it, and it can exhaust Gradle's memory.
  'android.enableJetifier': 'false',
};

const withSwitches: ConfigPlugin = (config) =>
  withGradleProperties(config, (mod) => {
    const others = mod.modResults.filter((line) => line.type !== 'property' || !(line.key in switches));
    const own = Object.entries(switches).map(([key, value]) => ({ type: 'property' as const, key, value }));
    mod.modResults = [...others, ...own];
    return mod;
  });
