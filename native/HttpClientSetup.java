package com.quorvel.app;

import com.facebook.react.modules.network.CustomClientBuilder;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/** Sets up the HTTP clients of the app. `code.ts` passes it to React Native. */
public final class HttpClientSetup implements CustomClientBuilder {
  /** How long a server may be silent. By default, pictures and {@code fetch} would wait forever. */
  private static final int SILENCE_SECONDS = 60;

  @Override
  public void apply(OkHttpClient.Builder builder) {
    builder
        .connectTimeout(SILENCE_SECONDS, TimeUnit.SECONDS)
        .readTimeout(SILENCE_SECONDS, TimeUnit.SECONDS)
        .addInterceptor((chain) -> withTimeouts(chain).proceed(sentOnce(chain.request())));
  }

  /**
   * Stops waiting for the server shortly before the time of the whole call is over. Otherwise, the client
   * would keep using a dead connection after the phone has left a network, and React Native would report a
   * timeout as a lost connection. Pictures, searches and {@code fetch} have no limit for the whole call.
   */
  private static Interceptor.Chain withTimeouts(Interceptor.Chain chain) {
    long limit = TimeUnit.NANOSECONDS.toMillis(chain.call().timeout().timeoutNanos());
    if (limit == 0) return chain;
    int silence = (int) (limit * 9 / 10);
    return chain
        .withReadTimeout(silence, TimeUnit.MILLISECONDS)
        .withWriteTimeout(silence, TimeUnit.MILLISECONDS);
  }

  /**
   * If the connection breaks before the response, the client would send a change again. The server may have
   * made it already, so the app itself finds out what became of it. Only a body can prevent the second
   * request, so a DELETE without one gets an empty body.
   */
  private static Request sentOnce(Request request) {
    RequestBody body = request.body();
    if (request.method().equals("DELETE") && body == null) body = RequestBody.create(new byte[0]);
    if (body == null) return request;
    return request.newBuilder().method(request.method(), new OneShotBody(body)).build();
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
