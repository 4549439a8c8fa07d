package com.kovara.network;

import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/** What the phone's HTTP client shall not decide by itself. */
final class HttpSettings {
  private static final int PING_SECONDS = 10;

  static OkHttpClient.Builder apply(OkHttpClient.Builder client) {
    return client
        // In a tunnel a connection falls silent without an end, and all later calls would wait on it.
        .pingInterval(PING_SECONDS, TimeUnit.SECONDS)
        .addInterceptor(chain -> chain.proceed(sentOnce(chain.request())));
  }

  /** After a lost answer the client would send a booking again. Only the app knows how to ask what became of it. */
  private static Request sentOnce(Request request) {
    RequestBody body = request.body();
    if (body == null) return request;
    return request.newBuilder().method(request.method(), new BodySentOnce(body)).build();
  }

  private static final class BodySentOnce extends RequestBody {
    private final RequestBody body;

    BodySentOnce(RequestBody body) {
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
