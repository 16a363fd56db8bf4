import { readFileSync, writeFileSync } from 'node:fs';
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
  file: string;
  wrong: string;
  right: string;
}

const wechat = 'node_modules/expo-native-wechat';
const wechatAndroid = `${wechat}/android/src/main/java/expo/modules/nativewechat/ExpoNativeWechatModule.kt`;
const wechatIos = `${wechat}/ios/ExpoNativeWechatModule.swift`;
const webrtc = 'node_modules/react-native-webrtc';
const webrtcAndroid = `${webrtc}/android/src/main/java/com/oney/WebRTCModule`;
const map = 'node_modules/expo-gaode-map/android/src/main/java/expo/modules/gaodemap';

const recordingService =
  'node_modules/expo-audio/android/src/main/java/expo/modules/audio/service/AudioRecordingService.kt';

/** A package that takes the newest SDK there is would make another app of the same source. */
const fixedVersions = {
  android: [
    {
      file: `${wechat}/android/build.gradle`,
      wrong: 'com.tencent.mm.opensdk:wechat-sdk-android:+',
      right: 'com.tencent.mm.opensdk:wechat-sdk-android:6.8.20',
    },
    { file: `${webrtc}/android/build.gradle`, wrong: 'org.jitsi:webrtc:155.+', right: 'org.jitsi:webrtc:155.0.0' },
  ],
  ios: [
    // Later versions want other imports than the package has.
    {
      file: `${wechat}/ios/ExpoNativeWechat.podspec`,
      wrong: 's.dependency "WechatOpenSDK"\n',
      right: 's.dependency "WechatOpenSDK", "2.0.4"\n',
    },
    { file: `${webrtc}/react-native-webrtc.podspec`, wrong: "'~> 155.0.0'", right: "'155.0.0'" },
  ],
};

/** What packages do wrong on Android. Those of Expo must be named in package.json, or their prebuilt copies are used. */
const androidFixes = (packageName: string): Fix[] => [
  ...fixedVersions.android,
  // An answer to a sign-in is recognised by the state that was sent.
  { file: wechatAndroid, wrong: 'req.state = req.state', right: 'req.state = params.state' },
  // Every app on the phone could read the sign-in code, and send one of its own.
  { file: wechatAndroid, wrong: 'Context.RECEIVER_EXPORTED', right: 'Context.RECEIVER_NOT_EXPORTED' },
  // A user who wants to pay would wait for ever for a WeChat that doesn't open.
  {
    file: wechatAndroid,
    wrong: '"success" to wxApi?.sendReq(payReq)',
    right: '"errorCode" to if (wxApi?.sendReq(payReq) == true) 0 else -1',
  },
  // A card whose picture is none would end the app, and WeChat refuses one with more than a small picture.
  {
    file: `${wechat}/android/src/main/java/expo/modules/nativewechat/ExpoNativeWechatUtils.kt`,
    wrong: 'callback.onResponse(BitmapFactory.decodeByteArray(bytes, 0, bytes.size))',
    right: `val options = BitmapFactory.Options().apply { inJustDecodeBounds = true }
              BitmapFactory.decodeByteArray(bytes, 0, bytes.size, options)
              options.inSampleSize = maxOf(1, maxOf(options.outWidth, options.outHeight) / 400)
              options.inJustDecodeBounds = false
              val bitmap: Bitmap? = BitmapFactory.decodeByteArray(bytes, 0, bytes.size, options)
              if (bitmap != null) callback.onResponse(bitmap)
              else callback.onFailure(call, IOException("Not a picture"))`,
  },
  ...['WXEntryActivity', 'WXPayEntryActivity'].map((activity) => ({
    file: `android/app/src/main/java/${packageName.replaceAll('.', '/')}/wxapi/${activity}.java`,
    wrong: 'sendBroadcast(intentToBroadcast);',
    right: 'sendBroadcast(intentToBroadcast.setPackage(getPackageName()));',
  })),
  // The engine for phone calls would be built at every start of the app, not with the first call.
  {
    file: `${webrtcAndroid}/WebRTCModulePackage.java`,
    wrong: `implements ReactPackage {
    @Override
    public List<NativeModule> createNativeModules(ReactApplicationContext reactContext) {
        return Arrays.<NativeModule>asList(new WebRTCModule(reactContext));
    }`,
    right: `extends com.facebook.react.BaseReactPackage {
    private static final String NAME = "WebRTCModule";

    @Override
    public NativeModule getModule(String name, ReactApplicationContext reactContext) {
        return NAME.equals(name) ? new WebRTCModule(reactContext) : null;
    }

    @Override
    public com.facebook.react.module.model.ReactModuleInfoProvider getReactModuleInfoProvider() {
        return () -> java.util.Collections.singletonMap(
            NAME, new com.facebook.react.module.model.ReactModuleInfo(NAME, NAME, false, false, false, false));
    }`,
  },
  // Sound of a phone call comes from the earpiece, that of media from a connected headset or else the loudspeaker.
  {
    file: `${webrtcAndroid}/WebRTCModule.java`,
    wrong: 'JavaAudioDeviceModule.builder(reactContext).setEnableVolumeLogger(false)',
    right: `JavaAudioDeviceModule.builder(reactContext)
                          .setAudioAttributes(new android.media.AudioAttributes.Builder()
                                                      .setUsage(android.media.AudioAttributes.USAGE_MEDIA)
                                                      .build())
                          .setEnableVolumeLogger(false)`,
  },
  // With the loudspeaker forced upon calls, the microphone of a headset would stay silent.
  {
    file: 'node_modules/expo-audio/android/src/main/java/expo/modules/audio/AudioModule.kt',
    wrong: 'audioManager.setSpeakerphoneOn(!playThroughEarpiece)',
    right: 'audioManager.setSpeakerphoneOn(false)',
  },
  // Android would start the service of an ended call again in the background, where none may take the microphone.
  {
    file: 'node_modules/react-native-background-actions/android/src/main/java/com/asterinet/react/bgactions/RNBackgroundActionsTask.java',
    wrong: 'return super.onStartCommand(intent, flags, startId);',
    right: `super.onStartCommand(intent, flags, startId);
        return START_NOT_STICKY;`,
  },
  // A report or a poster with photos, which Android keeps where only the screen reads them, could not be saved.
  {
    file: 'node_modules/react-native-view-shot/android/src/main/java/fr/greweb/reactnativeviewshot/ViewShot.java',
    wrong: 'final Canvas c = new Canvas(allocatedBitmap);',
    right: `final Canvas c = new Canvas(allocatedBitmap) {
                            @Override
                            public void drawBitmap(Bitmap bitmap, android.graphics.Rect part, android.graphics.Rect place, Paint paint) {
                                boolean isOnScreen = Build.VERSION.SDK_INT >= Build.VERSION_CODES.O
                                    && bitmap.getConfig() == Bitmap.Config.HARDWARE;
                                super.drawBitmap(isOnScreen ? bitmap.copy(Bitmap.Config.ARGB_8888, false) : bitmap, part, place, paint);
                            }
                        };`,
  },
  // Since Android 12 a new phone copies settings from the old one although the app allows no backups.
  {
    file: 'node_modules/expo-secure-store/android/src/main/res/xml/secure_store_data_extraction_rules.xml',
    wrong: '<exclude domain="sharedpref" path="SecureStore"/>',
    right: '<exclude domain="sharedpref" path="."/>',
  },
  // What Android shows while a viewing is recorded with the screen locked.
  ...Object.entries({
    'Audio Recording': '录音',
    'Shows when audio is being recorded in the background': '在后台录音时显示',
    'Recording audio': '正在录音',
    'Tap to return to app': '点击返回应用',
    Stop: '停止',
  }).map(([wrong, right]) => ({ file: recordingService, wrong: `"${wrong}"`, right: `"${right}"` })),
  // The phone's position may be followed only while the app runs, which ends it with the sign-in.
  {
    file: `${map}/services/LocationForegroundService.kt`,
    wrong: 'return START_STICKY',
    right: 'return START_NOT_STICKY',
  },
  // Android 8 and later tell of changed colours and loaded pictures in another way than the one it listens to.
  {
    file: `${map}/overlays/MarkerView.kt`,
    wrong: `    @Suppress("DEPRECATION", "OVERRIDE_DEPRECATION")
    override fun invalidateChildInParent(`,
    right: `    override fun onDescendantInvalidated(child: View, target: View) {
        super.onDescendantInvalidated(child, target)
        if (!isRemoving && isNotEmpty() && marker != null) {
            markCustomMarkerContentDirty()
        }
    }

    @Suppress("OVERRIDE_DEPRECATION", "DEPRECATION")
    override fun invalidateChildInParent(`,
  },
];

/** What packages do wrong on iOS. Those of Expo must be named in package.json here too. */
const iosFixes: Fix[] = [
  ...fixedVersions.ios,
  // A video that plays would take the microphone from the recording of a viewing, and from a call.
  {
    file: 'node_modules/expo-video/ios/VideoManager.swift',
    wrong: 'if audioSession.categoryOptions != audioSessionCategoryOptions ||',
    right: `if audioSession.category != .playAndRecord,
      audioSession.categoryOptions != audioSessionCategoryOptions ||`,
  },
  // A user who wants to pay would wait for ever for a WeChat that doesn't open.
  {
    file: wechatIos,
    wrong: `WXApi.send(request) { success in
                self.sendEvent("ResponseData", ["id": params.id, "success": success])`,
    right: `WXApi.send(request) { success in
                self.sendEvent("ResponseData", ["id": params.id, "errorCode": success ? 0 : -1])`,
  },
  // WeChat refuses a card with more than a small picture.
  {
    file: `${wechat}/ios/ExpoWechatUtils.swift`,
    wrong: `let image = UIImage(data: data)
`,
    right: `var image = UIImage(data: data)
        if let whole = image, max(whole.size.width, whole.size.height) > 400 {
            let scale = 400 / max(whole.size.width, whole.size.height)
            let size = CGSize(width: whole.size.width * scale, height: whole.size.height * scale)
            let format = UIGraphicsImageRendererFormat()
            format.scale = 1
            image = UIGraphicsImageRenderer(size: size, format: format).image { _ in
                whole.draw(in: CGRect(origin: .zero, size: size))
            }
        }
`,
  },
  // A card's picture is dropped when it has arrived, and one that is none crashes the app.
  { file: wechatIos, wrong: 'if data == nil {', right: 'if data != nil {' },
  {
    file: wechatIos,
    wrong: `if let imgData = data {
                    message.setThumbImage(UIImage(data: imgData)!)`,
    right: `if let imgData = data, let image = UIImage(data: imgData) {
                    message.setThumbImage(image)`,
  },
];

/** A package that has changed stops the build instead of losing its fix. */
function apply(projectRoot: string, fixes: Fix[]) {
  for (const { file, wrong, right } of fixes) {
    const path = join(projectRoot, file);
    const source = readFileSync(path, 'utf8').replaceAll(wrong, right);
    if (!source.includes(right)) throw new Error(`${file} no longer says "${wrong}"`);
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
      apply(mod.modRequest.projectRoot, androidFixes(mod.android?.package ?? ''));
      return mod;
    },
  ]);
  config = withDangerousMod(config, [
    'ios',
    (mod) => {
      apply(mod.modRequest.projectRoot, iosFixes);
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
