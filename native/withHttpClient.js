const { withAppDelegate, withMainApplication } = require('expo/config-plugins')
const editSource = require('./editSource')

const withAndroidClient = editSource(
  withMainApplication,
  [
    'import com.facebook.react.ReactHost\n',
    `import android.os.SystemClock
import com.facebook.react.ReactHost
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.net.ProtocolException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Protocol
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okhttp3.internal.isHealthy
import okio.buffer
import okio.source
`,
  ],
  [
    '    loadReactNative(this)\n',
    `    val connections = ConnectionPool()
    var lastCall = 0L
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        // Idle connections can die unnoticed while the phone sleeps, because pings and the pool's timeout pause.
        .addInterceptor { chain ->
          val now = SystemClock.elapsedRealtime()
          if (now - lastCall > 30_000) connections.evictAll()
          lastCall = now
          chain.proceed(chain.request())
        }
        // A shorter interval would end uploads on slow connections, where a ping waits behind the file.
        .pingInterval(30, TimeUnit.SECONDS)
        .addNetworkInterceptor { chain ->
          val connection = chain.connection()!!
          // The client itself checks only after ten idle seconds whether the server has closed the connection. A
          // response that precedes its request, such as a 408, also means that the server closes it.
          val early = connection.socket().source().buffer()
          val isClosed = connection.protocol() == Protocol.HTTP_1_1 &&
            (!connection.socket().isHealthy(early) || early.buffer.size > 0)
          // The client then repeats the request on a new connection. Here, a GET on the closed socket fails in its
          // place: the request itself could still arrive, and the file in its body can be read only once.
          if (isClosed) connection.socket().close()
          val request = if (isClosed) chain.request().newBuilder().get().build() else chain.request()
          try {
            chain.proceed(request)
          } catch (error: IOException) {
            val isUnread = error is ConnectionShutdownException ||
              (error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM)
            // The client never repeats a request after a ProtocolException.
            throw if (request.method == "GET" || isUnread) error else ProtocolException(error.message)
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
