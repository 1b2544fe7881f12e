/**
 * Escapes what an address of the web holds bare behind its host. iOS would do so by itself, but then escapes the rest
 * along with it: one "é" or "[", and "%20" becomes "%2520", which leads nowhere.
 */
export const escapeBare = (address: string) =>
  address.replace(
    /^(https?:\/\/[^/?#]*)(.+)$/is,
    (_, host: string, rest: string) => host + rest.replace(/[^!-~\uD800-\uDFFF]|["<>[\\\]^`{|}]/gu, encodeURIComponent),
  );
