package com.quorvel.app;

import com.facebook.react.modules.network.CustomClientBuilder;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/** Sets up the HTTP clients of the app. `code.ts` passes it to React Native. */
public final class HttpClientSetup implements CustomClientBuilder {
  /** Without pings, requests keep using a dead connection after the phone has left a network. */
  private static final int PING_SECONDS = 10;

  /**
   * How long a server may be silent. By default, pictures and {@code fetch} would wait forever. The other
   * requests have shorter limits of their own.
   */
  private static final int SILENCE_SECONDS = 60;

  @Override
  public void apply(OkHttpClient.Builder builder) {
    builder
        .pingInterval(PING_SECONDS, TimeUnit.SECONDS)
        .connectTimeout(SILENCE_SECONDS, TimeUnit.SECONDS)
        .readTimeout(SILENCE_SECONDS, TimeUnit.SECONDS)
        .addInterceptor(HttpClientSetup::sendOnce);
  }

  /**
   * If the connection breaks before the response, the client would send the request again. The server
   * may have carried it out already, so the app itself finds out what became of it.
   */
  private static Response sendOnce(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null) return chain.proceed(request);
    RequestBody once = new OneShotBody(body);
    return chain.proceed(request.newBuilder().method(request.method(), once).build());
  }

  private static final class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
