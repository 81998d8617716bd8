import { Agent, type IncomingMessage, request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import type { Sandbox } from '../../sandbox/server';
import type { Bridge } from './bridge';
import type { Clock } from './clock';
import { ExpoObject } from './expoModules';

/** The sandbox's address on an Android emulator. The phone can't reach any other host. */
export const SANDBOX_HOST = '10.0.2.2:8787';

type Headers = [name: string, value: string][];

interface RequestOptions {
  method: string;
  headers: Headers;
  body?: string | Uint8Array;
  signal: AbortSignal;
}

/** In milliseconds, for `fetch`. `HttpClientSetup` gives up when a server is silent for so long. */
const MAX_SILENCE = 60_000;

interface PendingRequest {
  url: string;
  /** In milliseconds. */
  timeout: number;
  controller: AbortController;
}

/** The native modules that the app's request libraries call. */
export function makeNetwork({ emit }: Bridge, sandbox: Sandbox, clock: Clock) {
  const { port } = new URL(sandbox.origin);
  /** By the id of the request, or by its native object if `fetch` sent it. */
  const sending = new Map<unknown, PendingRequest>();
  const agent = new Agent({ keepAlive: true });

  /**
   * Sends a request. As on Android, it is repeated without the app's knowledge if a connection that
   * was used before breaks before the response. `HttpClientSetup` prevents that for requests with a body,
   * and a POST or PUT always has one.
   */
  const send = (url: string, options: RequestOptions) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      const { method, headers, body, signal } = options;
      const isRepeatable = body === undefined && !['POST', 'PUT'].includes(method);
      const { host, pathname, search } = new URL(url);
      if (host !== SANDBOX_HOST) throw new Error(`Unable to resolve host "${host}"`);
      const sent = request({
        agent,
        port,
        path: pathname + search,
        method,
        signal,
        headers: { ...Object.fromEntries(headers), host },
      });
      sent.on('response', resolve).on('error', (error) => {
        const isRepeated = sent.reusedSocket && isRepeatable && !signal.aborted;
        if (isRepeated) send(url, options).then(resolve, reject);
        else reject(error);
      });
      sent.end(body);
    });

  async function sendRequest(
    method: string,
    url: string,
    id: number,
    headers: Headers,
    { string, base64 }: { string?: string; base64?: string },
    responseType: string,
    _isIncremental: boolean,
    timeout: number,
  ) {
    const controller = new AbortController();
    const { signal } = controller;
    sending.set(id, { url, timeout, controller });
    // Node's timers can be a little early.
    const timer = timeout > 0 && setTimeout(() => controller.abort(), timeout + 5);
    try {
      const body = base64 ? Buffer.from(base64, 'base64') : string;
      const answer = await send(url, { method, headers, body, signal });
      emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
      const bytes = await buffer(answer);
      const encoding = responseType === 'text' ? 'utf8' : 'base64';
      emit('didReceiveNetworkData', [id, bytes.toString(encoding)]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      // A third value would tell the app about a timeout, but Android doesn't send it for those of a
      // whole request.
      emit('didCompleteNetworkResponse', [id, String(error)]);
    } finally {
      if (timer) clearTimeout(timer);
      sending.delete(id);
    }
  }

  /** The native object from which `fetch` reads a response. */
  class NativeResponse extends ExpoObject {
    status = -1;
    statusText = '';
    url = '';
    redirected = false;
    _rawHeaders: Headers = [];
    bytes = Buffer.alloc(0);
    startStreaming = async () => this.bytes;
    text = async () => this.bytes.toString();
    arrayBuffer = async () => Uint8Array.from(this.bytes).buffer;
  }

  class NativeRequest {
    controller = new AbortController();
    constructor(private response: NativeResponse) {}
    cancel() {
      this.controller.abort();
    }
    async start(url: string, { method, headers }: RequestOptions, body?: Uint8Array) {
      const { controller } = this;
      sending.set(this, { url, timeout: MAX_SILENCE, controller });
      const { signal } = controller;
      const answer = await send(url, { method, headers, body, signal }).finally(() =>
        sending.delete(this),
      );
      const { statusCode: status, statusMessage: statusText } = answer;
      const _rawHeaders = Object.entries(answer.headers);
      const bytes = await buffer(answer);
      Object.assign(this.response, { url, status, statusText, _rawHeaders, bytes });
    }
  }

  return {
    /** Lets the time run out for the requests whose address contains `part`. */
    timeOut(part: string) {
      for (const { url, timeout, controller } of sending.values()) {
        if (!url.includes(part)) continue;
        clock.skip(timeout);
        controller.abort();
      }
    },
    modules: {
      ExpoFetchModule: { NativeRequest, NativeResponse },
      Networking: {
        sendRequest: (...args: Parameters<typeof sendRequest>) => void sendRequest(...args),
        abortRequest: (id: number) => sending.get(id)?.controller.abort(),
        clearCookies() {},
        addListener() {},
        removeListeners() {},
      },
    },
  };
}
