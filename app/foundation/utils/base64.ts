/** For texts in the Latin-1 range. Unlike the engine's own `atob`, decoding skips what is not of the alphabet. */
export const Base64 = {
  btoa(text: string) {
    if (/[\u0100-\uffff]/.test(text)) {
      throw new Error("'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.");
    }
    return btoa(text);
  },

  atob(encoded: string) {
    const unpadded = encoded.replace(/=+$/, '');
    if (unpadded.length % 4 === 1) throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
    const digits = unpadded.replace(/[^A-Za-z\d+/]/g, '');
    // A last digit on its own holds no whole byte.
    return atob(digits.length % 4 === 1 ? digits.slice(0, -1) : digits);
  },
};
