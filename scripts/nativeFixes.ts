import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
} from 'expo/config-plugins';

interface Fix {
  /** `{package}` stands for the folders of the app's own package. */
  file: string;
  wrong: string;
  right: string;
}

/** What a package does wrong on phones. */
export interface PackageFixes {
  android?: Fix[];
  ios?: Fix[];
}

/** The fixes are plain JavaScript, since Expo compiles only this file when it generates the projects. */
const folder = join(__dirname, 'packageFixes');
const packages = readdirSync(folder).map((name): PackageFixes => require(join(folder, name)));

/** Where one of these folders exists, the package may be used precompiled, and a fix of its source has no effect. */
const compiled = {
  android: (name: string) => [`${name}/local-maven-repo`],
  ios: (name: string) => [`${name}/prebuilds`, `expo-modules-autolinking/external-configs/ios/${name}`],
};

/** Stops the build instead of losing a fix: when a package has changed, or would be used precompiled. */
function apply(root: string, system: 'android' | 'ios', appPackage = '') {
  const { expo } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  for (const { file, wrong, right } of packages.flatMap((one) => one[system] ?? [])) {
    const [, name = ''] = file.match(/^node_modules\/((?:@[^/]+\/)?[^/]+)/) ?? [];
    const isCompiled = name && compiled[system](name).some((path) => existsSync(join(root, 'node_modules', path)));
    if (isCompiled && !expo.autolinking[system].buildFromSource.includes(name))
      throw new Error(`package.json doesn't name ${name} under buildFromSource for ${system}`);
    const path = join(root, file.replace('{package}', appPackage.replaceAll('.', '/')));
    // What an earlier build has mended is taken back first, so that nothing is mended twice.
    const source = readFileSync(path, 'utf8').replaceAll(right, wrong).replaceAll(wrong, right);
    if (!source.includes(right)) throw new Error(`${path} no longer says "${wrong}"`);
    writeFileSync(path, source);
  }
}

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

/** What keeps a call alive in the background; a type for which the build has no permission would end the app. */
const callService = {
  'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
  'android:exported': 'false' as const,
  'android:foregroundServiceType': 'microphone',
};

/** Completes the generated native projects. Named first among the plugins, it runs after all others. */
const withNativeFixes: ConfigPlugin = (given) => {
  let config = withDangerousMod(given, [
    'android',
    (mod) => {
      apply(mod.modRequest.projectRoot, 'android', mod.android?.package);
      return mod;
    },
  ]);
  config = withDangerousMod(config, [
    'ios',
    (mod) => {
      apply(mod.modRequest.projectRoot, 'ios');
      return mod;
    },
  ]);
  if (config.android?.permissions?.includes('android.permission.FOREGROUND_SERVICE_MICROPHONE'))
    config = withAndroidManifest(config, (mod) => {
      const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
      const others = app.service?.filter(({ $ }) => $['android:name'] !== callService['android:name']) ?? [];
      app.service = [...others, { $: callService }];
      return mod;
    });
  config = withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = signed(mod.modResults.contents);
    return mod;
  });
  return withGradleProperties(config, (mod) => {
    // The departments of a large firm would fill the 6 MB that the key-value store has otherwise.
    const key = 'AsyncStorage_db_size_in_MB';
    const others = mod.modResults.filter((line) => line.type !== 'property' || line.key !== key);
    mod.modResults = [...others, { type: 'property', key, value: '50' }];
    return mod;
  });
};

export default withNativeFixes;
