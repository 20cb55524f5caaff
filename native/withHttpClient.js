const { withAppDelegate, withMainApplication } = require('expo/config-plugins')
const editSource = require('./editSource')

const withAndroidClient = editSource(
  withMainApplication,
  [
    'import com.facebook.react.ReactHost\n',
    `import com.facebook.react.ReactHost
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.net.ProtocolException
import java.util.concurrent.TimeUnit
import okhttp3.Protocol
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okhttp3.internal.isHealthy
import okio.buffer
import okio.source
`,
  ],
  [
    '    loadReactNative(this)\n',
    `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        // A shorter interval would end uploads on slow connections, where a ping waits behind the file.
        .pingInterval(30, TimeUnit.SECONDS)
        .addNetworkInterceptor { chain ->
          val connection = chain.connection()!!
          // The client itself checks only after ten idle seconds whether the server has closed the connection.
          val isClosed = connection.protocol() == Protocol.HTTP_1_1 &&
            !connection.socket().run { isHealthy(source().buffer()) }
          try {
            chain.proceed(chain.request())
          } catch (error: IOException) {
            val isRefused = error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM
            val isSafe = chain.request().method == "GET" || isClosed || isRefused
            // After any other exception the client may send the request again.
            throw if (isSafe) error else ProtocolException(error.message)
          }
        }
        .build()
    }
    loadReactNative(this)
`,
  ],
)

const withoutIosCache = editSource(withAppDelegate, [
  '    let delegate = ReactNativeDelegate()\n',
  '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)\n    let delegate = ReactNativeDelegate()\n',
])

/**
 * Sets up the HTTP clients of both systems. Neither stores responses, which would outlast the sign-out. Android's
 * client no longer repeats a POST by itself when the connection breaks, and its pings notice a dead connection,
 * which it would otherwise use for every further request.
 */
module.exports = (config) => withoutIosCache(withAndroidClient(config))
