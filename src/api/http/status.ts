export enum HttpStatusCodes {
  BAD_REQUEST = 400,
  UNAUTHORIZED = 401,
  NOT_FOUND = 404,
  TOO_MANY_REQUESTS = 429,
  SUCCESS = 200,
  SUCCESS_NO_CONTENT = 204,
  SERVER_ERROR = 500,
  GATEWAY_TIMEOUT = 504,
  NOT_MODIFIED = 304,
}

/**
 * Whether the server refused the request (4xx). After any other error, the server may have carried
 * it out.
 */
export const isRefusal = (status = 0): boolean =>
  status >= HttpStatusCodes.BAD_REQUEST && status < HttpStatusCodes.SERVER_ERROR;
