/** A browser can't set a header on a handshake, and a token must not be part of an address, so none is sent. */
export const openSocket = (url: string, protocol: string, _authorization: string | undefined) =>
  new WebSocket(url, protocol);
