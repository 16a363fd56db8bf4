/** @import { PackageFixes } from '../fixPackages' */

const application = 'android/app/src/main/java/{package}/MainApplication.kt';

/** @type {PackageFixes} */
module.exports = {
  android: [
    // What the app asks its backend would be sent anew when the answer is lost, writes too, and go on over connections
    // that a change of network has cut. Where a Wi-Fi's IPv6 leads nowhere, it would never try IPv4. With a shorter
    // `pingInterval` a line that stalls in a lift would make writes fail that have arrived.
    {
      file: application,
      wrong: `    loadReactNative(this)
`,
      right: `    loadReactNative(this)
    val connections = ConnectionPool(5, 1, TimeUnit.MINUTES)
    val addresses = object : Dns {
      override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
    }
    val failures = object : EventListener() {
      override fun callFailed(call: Call, ioe: IOException) {
        // A call that has taken too long counts as cancelled as well.
        if (!call.isCanceled() || ioe is InterruptedIOException) connections.evictAll()
      }
    }
    NetworkingModule.setCustomClientBuilder { client ->
      client
        .connectionPool(connections)
        .dns(addresses)
        .eventListener(failures)
        .pingInterval(30, TimeUnit.SECONDS)
        .addInterceptor { chain ->
          val request = chain.request()
          val body = request.body
          chain.proceed(if (body == null) request else request.newBuilder().method(request.method, SentOnce(body)).build())
        }
    }
`,
    },
    {
      file: application,
      wrong: `class MainApplication :`,
      right: `private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun isOneShot() = true
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

class MainApplication :`,
    },
    {
      file: application,
      wrong: `import expo.modules.ExpoReactHostFactory
`,
      right: `import expo.modules.ExpoReactHostFactory

import com.facebook.react.modules.network.NetworkingModule
import java.io.IOException
import java.io.InterruptedIOException
import java.net.Inet6Address
import java.util.concurrent.TimeUnit
import okhttp3.Call
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.EventListener
import okhttp3.RequestBody
import okio.BufferedSink
`,
    },
  ],
};
