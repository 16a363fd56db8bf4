/** @import { PackageFixes } from '../fixPackages' */

const webrtc = 'node_modules/react-native-webrtc';
const webrtcAndroid = `${webrtc}/android/src/main/java/com/oney/WebRTCModule`;

/** @type {PackageFixes} */
module.exports = {
  android: [
    // For an open version every repository is asked, and one that doesn't answer ends the build.
    {
      file: `${webrtc}/android/build.gradle`,
      wrong: 'org.jitsi:webrtc:155.+',
      right: 'org.jitsi:webrtc:155.0.1',
    },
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
    // Sound of a phone call comes from the earpiece, that of media from a connected headset or else the loudspeaker. Of
    // media some phones don't remove the echo, so that customers would hear themselves; the engine does it then.
    {
      file: `${webrtcAndroid}/WebRTCModule.java`,
      wrong: 'JavaAudioDeviceModule.builder(reactContext).setEnableVolumeLogger(false)',
      right: `JavaAudioDeviceModule.builder(reactContext)
                          .setAudioAttributes(new android.media.AudioAttributes.Builder()
                                                      .setUsage(android.media.AudioAttributes.USAGE_MEDIA)
                                                      .build())
                          .setUseHardwareAcousticEchoCanceler(false)
                          .setEnableVolumeLogger(false)`,
    },
  ],
  ios: [
    // A call would be heard from the earpiece only, and its end would close all audio, which stops the recording of a
    // viewing. Having opened the audio itself, the engine leaves it open.
    {
      file: `${webrtc}/ios/RCTWebRTC/WebRTCModule.m`,
      wrong: '        _peerConnections = [NSMutableDictionary new];',
      right: `        RTCAudioSessionConfiguration *audio = [RTCAudioSessionConfiguration webRTCConfiguration];
        audio.categoryOptions |=
            AVAudioSessionCategoryOptionDefaultToSpeaker | AVAudioSessionCategoryOptionMixWithOthers;
        [RTCAudioSessionConfiguration setWebRTCConfiguration:audio];
        RTCAudioSession *session = [RTCAudioSession sharedInstance];
        [session lockForConfiguration];
        [session setActive:YES error:nil];
        [session unlockForConfiguration];

        _peerConnections = [NSMutableDictionary new];`,
    },
  ],
};
