import { Agent, type IncomingMessage, request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import type { Sandbox } from '../../sandbox/server';
import type { Bridge } from './bridge';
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

/** Why a request was aborted. */
const TIMED_OUT = 'The response took too long';

interface PendingRequest {
  url: string;
  controller: AbortController;
}

/** The native modules that the app's request libraries call. */
export function makeNetwork({ emit }: Bridge, sandbox: Sandbox) {
  const { port } = new URL(sandbox.origin);
  /** By the id of the request, or by its native object if `fetch` sent it. */
  const sending = new Map<unknown, PendingRequest>();
  const agent = new Agent({ keepAlive: true });

  /**
   * Sends a request. As on Android, a read is repeated without the app's knowledge if a connection that
   * was used before breaks before the response. `HttpClientSetup` prevents that for changes.
   */
  const send = (url: string, options: RequestOptions) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      const { method, headers, body, signal } = options;
      const isRead = method === 'GET';
      const { host, pathname, search } = new URL(url);
      if (host !== SANDBOX_HOST) throw new Error(`Unable to resolve host "${host}"`);
      const sent = request({
        agent,
        port,
        path: pathname + search,
        method,
        signal,
        headers: {
          ...Object.fromEntries(headers),
          host,
          ...(!isRead && { 'content-length': Buffer.byteLength(body ?? '') }),
        },
      });
      sent.on('response', resolve).on('error', (error) => {
        const isRepeated = sent.reusedSocket && isRead && !signal.aborted;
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
    sending.set(id, { url, controller });
    // `HttpClientSetup` stops waiting for the response shortly before the time is over.
    const timer = timeout > 0 && setTimeout(() => controller.abort(TIMED_OUT), 0.9 * timeout);
    try {
      const body = base64 ? Buffer.from(base64, 'base64') : string;
      const answer = await send(url, { method, headers, body, signal });
      emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
      const bytes = await buffer(answer);
      const encoding = responseType === 'text' ? 'utf8' : 'base64';
      emit('didReceiveNetworkData', [id, bytes.toString(encoding)]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), signal.reason === TIMED_OUT]);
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
      sending.set(this, { url, controller });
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
      for (const { url, controller } of sending.values()) {
        if (url.includes(part)) controller.abort(TIMED_OUT);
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
