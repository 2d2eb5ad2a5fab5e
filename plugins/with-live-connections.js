const { withMainApplication } = require('expo/config-plugins');

const IMPORT = 'import android.app.Application\n';
const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import java.util.concurrent.TimeUnit
import okhttp3.Cache
`;
const BEGIN = '    super.onCreate()\n';
const PING = `    // Clients share one cache: two in the same folder would spoil each other's files.
    val cache = Cache(File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    OkHttpClientProvider.setOkHttpClientFactory(
      OkHttpClientFactory {
        OkHttpClientProvider.createClientBuilder()
          .cache(cache)
          .pingInterval(30, TimeUnit.SECONDS)
          // Else the ping waits behind half a megabyte of a recording, and a slow line counts as dead.
          .addNetworkInterceptor { chain ->
            chain.connection()?.socket()?.sendBufferSize = 64 * 1024
            chain.proceed(chain.request())
          }
          .build()
      }
    )
`;

/**
 * On Android one HTTP/2 connection carries all requests to a server. When its line dies without a
 * word it is used on, and nothing arrives until the app is ended: a ping tells in time.
 */
module.exports = config =>
  withMainApplication(config, mod => {
    const { contents } = mod.modResults;
    if (contents.includes(PING)) return mod;
    if (!contents.includes(IMPORT) || !contents.includes(BEGIN)) {
      throw new Error('MainApplication.kt has no place for the ping of connections.');
    }
    mod.modResults.contents = contents
      .replace(IMPORT, IMPORT + IMPORTS)
      .replace(BEGIN, BEGIN + PING);
    return mod;
  });
