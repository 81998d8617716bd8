import axios from 'axios';

// In milliseconds.
const TIMEOUT = 30_000;

/** The HTTP client that sends all requests. `setupInterceptors` completes it. */
export const httpClient = axios.create({
  timeout: TIMEOUT,
  validateStatus: (status) => status < 400,
});
