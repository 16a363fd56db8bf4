/** @import { PackageFixes } from '../fixPackages' */

const wechat = 'node_modules/expo-native-wechat';
const kotlin = `${wechat}/android/src/main/java/expo/modules/nativewechat`;
const wechatAndroid = `${kotlin}/ExpoNativeWechatModule.kt`;
const wechatIos = `${wechat}/ios/ExpoNativeWechatModule.swift`;

/** @type {PackageFixes} */
module.exports = {
  android: [
    // With the newest SDK each time, the same source would build different apps.
    {
      file: `${wechat}/android/build.gradle`,
      wrong: 'com.tencent.mm.opensdk:wechat-sdk-android:+',
      right: 'com.tencent.mm.opensdk:wechat-sdk-android:6.8.20',
    },
    // An answer to a sign-in is recognised by the state that was sent.
    { file: wechatAndroid, wrong: 'req.state = req.state', right: 'req.state = params.state' },
    // Every app on the phone could read the sign-in code, and send one of its own.
    {
      file: wechatAndroid,
      wrong: 'appContext.reactContext?.registerReceiver(object',
      right: 'androidx.core.content.ContextCompat.registerReceiver(reactContext, object',
    },
    {
      file: wechatAndroid,
      wrong: ', Context.RECEIVER_EXPORTED',
      right: ', androidx.core.content.ContextCompat.RECEIVER_NOT_EXPORTED',
    },
    // A user who wants to pay would wait for ever for a WeChat that doesn't open.
    {
      file: wechatAndroid,
      wrong: '"success" to wxApi?.sendReq(payReq)',
      right: '"errorCode" to if (wxApi?.sendReq(payReq) == true) 0 else -1',
    },
    // An answer of another kind would be reported as the last kind: a share after an abandoned payment as a payment.
    {
      file: `${kotlin}/NativeWechatRespDataHelper.kt`,
      wrong: 'val argument = bundleOf()',
      right: `type = ""
        val argument = bundleOf()`,
    },
    // A card whose picture can't be read would crash the app, and WeChat refuses cards with large pictures.
    {
      file: `${kotlin}/ExpoNativeWechatUtils.kt`,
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
      file: `android/app/src/main/java/{package}/wxapi/${activity}.java`,
      wrong: 'sendBroadcast(intentToBroadcast);',
      right: 'sendBroadcast(intentToBroadcast.setPackage(getPackageName()));',
    })),
  ],
  ios: [
    // Later versions want other imports than the package has.
    {
      file: `${wechat}/ios/ExpoNativeWechat.podspec`,
      wrong: 's.dependency "WechatOpenSDK"',
      right: 's.dependency "WechatOpenSDK", "<= 2.0.4"',
    },
    // A user who wants to pay would wait for ever for a WeChat that doesn't open.
    {
      file: wechatIos,
      wrong: `(request) { success in
                self.sendEvent("ResponseData", ["id": params.id, "success": success])`,
      right: `(request) { success in
                self.sendEvent("ResponseData", ["id": params.id, "errorCode": success ? 0 : -1])`,
    },
    // WeChat's library, and the system that opens WeChat, want to be called on the main thread.
    {
      file: wechatIos,
      wrong: `let success = WXApi.registerApp(appid, universalLink: params.universalLink)
            
            sendEvent("ResponseData", ["success": success, "id": params.id])`,
      right: `DispatchQueue.main.async {
                let success = WXApi.registerApp(params.appid, universalLink: params.universalLink)
                self.sendEvent("ResponseData", ["success": success, "id": params.id])
            }`,
    },
    {
      file: wechatIos,
      wrong: `let installed = WXApi.isWXAppInstalled()
            
            sendEvent("ResponseData", ["success": installed, "id": params.id])`,
      right: `DispatchQueue.main.async {
                self.sendEvent("ResponseData", ["success": WXApi.isWXAppInstalled(), "id": params.id])
            }`,
    },
    { file: wechatIos, wrong: 'WXApi.send(', right: 'ExpoWechatUtils.send(' },
    {
      file: `${wechat}/ios/ExpoWechatUtils.swift`,
      wrong: `struct ExpoWechatUtils {
`,
      right: `struct ExpoWechatUtils {
    static func send(_ request: BaseReq, completion: @escaping (Bool) -> Void) {
        DispatchQueue.main.async { WXApi.send(request, completion: completion) }
    }

`,
    },
    // WeChat refuses cards with large pictures.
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
    // A card would lose its picture once that has loaded, and one that can't be read would crash the app.
    { file: wechatIos, wrong: 'if data == nil {', right: 'if data != nil {' },
    {
      file: wechatIos,
      wrong: `if let imgData = data {
                    message.setThumbImage(UIImage(data: imgData)!)`,
      right: `if let imgData = data, let image = UIImage(data: imgData) {
                    message.setThumbImage(image)`,
    },
  ],
};
