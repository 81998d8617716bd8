import { type IncomingMessage, request } from 'node:http';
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

/** The native modules that the app's request libraries call. */
export function networkModules({ emit }: Bridge, sandbox: Sandbox) {
  const { port } = new URL(sandbox.origin);
  const sending = new Map<number, AbortController>();

  const send = (url: string, { method, headers, body, signal }: RequestOptions) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      const { host, pathname, search } = new URL(url);
      if (host !== SANDBOX_HOST) throw new Error(`Unable to resolve host "${host}"`);
      // A reused connection may be closed just as it is needed. A phone would retry, Node doesn't.
      const options = { agent: false, port, path: pathname + search, method, signal };
      request({ ...options, headers: { ...Object.fromEntries(headers), host } }, resolve)
        .on('error', reject)
        .end(body);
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
    sending.set(id, controller);
    const timer = timeout > 0 && setTimeout(() => controller.abort('timeout'), timeout);
    try {
      const body = base64 ? Buffer.from(base64, 'base64') : string;
      const answer = await send(url, { method, headers, body, signal: controller.signal });
      emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
      const bytes = await buffer(answer);
      const encoding = responseType === 'text' ? 'utf8' : 'base64';
      emit('didReceiveNetworkData', [id, bytes.toString(encoding)]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      const isTimeout = controller.signal.reason === 'timeout';
      emit('didCompleteNetworkResponse', [id, String(error), isTimeout]);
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
      const { signal } = this.controller;
      const answer = await send(url, { method, headers, body, signal });
      const { statusCode: status, statusMessage: statusText } = answer;
      const _rawHeaders = Object.entries(answer.headers);
      const bytes = await buffer(answer);
      Object.assign(this.response, { url, status, statusText, _rawHeaders, bytes });
    }
  }

  return {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    Networking: {
      sendRequest: (...args: Parameters<typeof sendRequest>) => void sendRequest(...args),
      abortRequest: (id: number) => sending.get(id)?.abort(),
      clearCookies() {},
      addListener() {},
      removeListeners() {},
    },
  };
}
