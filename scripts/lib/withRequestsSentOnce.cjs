const { withMainApplication } = require('expo/config-plugins');

const imports = `
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink
`;

const client = `
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(this)
        .addInterceptor { chain ->
          val request = chain.request()
          val once = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
          chain.proceed(once ?: request)
        }
        .build()
    }`;

const body = `
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`;

/**
 * Android sends a request a second time by itself when its connection breaks off before the answer, although the server
 * may have it: a swap would be made twice, and nobody told. So what has a body leaves once, and a lost answer is one.
 */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    const { contents } = application.modResults;
    const start = 'super.onCreate()';
    if (!contents.includes(start)) throw new Error(`MainApplication has no "${start}" any more.`);
    application.modResults.contents =
      contents.replace(/\nimport /, `${imports}import `).replace(start, start + client) + body;
    return application;
  });
