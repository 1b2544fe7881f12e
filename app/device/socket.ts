// React Native's WebSocket takes a third argument, which the browser's types don't know.
type NativeSocket = new (url: string, protocol: string, options: { headers: Record<string, string> }) => WebSocket;

export function openSocket(url: string, protocol: string, authorization: string | undefined): WebSocket {
  return new (WebSocket as NativeSocket)(url, protocol, {
    headers: authorization ? { Authorization: authorization } : {},
  });
}
