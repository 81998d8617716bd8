import axios from 'axios';

const LONGEST_WAIT = 30_000;

/** The one HTTP client; `setupInterceptors` adds what every call passes. */
export const httpClient = axios.create({
  timeout: LONGEST_WAIT,
  validateStatus: (status) => status < 400,
});
