/**
 * Escapes what is still unescaped after the host of a web address. iOS would do that itself, but would then escape the
 * rest once more: because of one "é" or "[", "%20" would become "%2520", which leads nowhere.
 */
export const escapeBare = (address: string) =>
  address.replace(
    /^(https?:\/\/[^/?#]*)(.+)$/is,
    (_, host: string, rest: string) => host + rest.replace(/[^!-~\uD800-\uDFFF]|["<>[\\\]^`{|}]/gu, encodeURIComponent),
  );
