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
`,
  ],
  [
    '    loadReactNative(this)\n',
    `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        // A shorter interval would end uploads on slow connections, where a ping waits behind the file.
        .pingInterval(30, TimeUnit.SECONDS)
        .addNetworkInterceptor { chain ->
          try {
            chain.proceed(chain.request())
          } catch (error: IOException) {
            // After any other exception the client may send the request again.
            throw if (chain.request().method == "GET") error else ProtocolException(error.message)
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
