/** A picture of the media store, as documents name it. */
export const contentImage = (host: string, name: string) => ({
  id: name,
  name,
  endpoint: 'quorvel',
  defaultHost: `${host}/amplience`,
  mimeType: 'image/svg+xml',
});
