import axios from 'axios';

// In milliseconds.
const TIMEOUT = 30_000;

/** The HTTP client that sends all requests. `setupInterceptors` completes it. */
export const httpClient = axios.create({
  timeout: TIMEOUT,
  // Android follows a 307 or 308 only for reads, because `HttpClientSetup` lets it send a body only
  // once. A change with such a response wasn't made.
  validateStatus: (status) => status < 400 && status !== 307 && status !== 308,
});
