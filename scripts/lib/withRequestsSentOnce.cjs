const { withMainApplication } = require('expo/config-plugins');
const addKotlin = require('./addKotlin.cjs');

const imports = ['com.facebook.react.modules.network.OkHttpClientProvider', 'okhttp3.RequestBody', 'okio.BufferedSink'];

const client = `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(this)
        .addInterceptor { chain ->
          val request = chain.request()
          val once = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
          chain.proceed(once ?: request)
        }
        .build()
    }`;

const body = `private class SentOnce(private val body: RequestBody) : RequestBody() {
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
    addKotlin(application.modResults, 'requests', { imports, after: /super\.onCreate\(\)/, code: client });
    addKotlin(application.modResults, 'request-body', { before: /^class MainApplication/, code: body });
    return application;
  });
