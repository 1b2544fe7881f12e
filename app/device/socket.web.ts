/** A browser sets no header on a handshake, and a token must not stand in an address: it goes without. */
export const openSocket = (url: string, protocol: string, _authorization: string | undefined) =>
  new WebSocket(url, protocol);
