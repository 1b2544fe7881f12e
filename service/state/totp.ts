// Time-based one-time codes (RFC 6238), so that a real authenticator app works with the local service.
import { createHmac, randomInt } from 'node:crypto';

const base32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const period = 30_000;

export const randomSecret = () => Array.from({ length: 32 }, () => base32[randomInt(32)]).join('');

function keyOf(secret: string) {
  const bits = secret.replace(/./g, sign => base32.indexOf(sign).toString(2).padStart(5, '0'));
  return Buffer.from((bits.match(/.{8}/g) ?? []).map(byte => parseInt(byte, 2)));
}

export function oneTimeCode(secret: string, now: number) {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(now / period)));
  const digest = createHmac('sha1', keyOf(secret)).update(counter).digest();
  const number = digest.readUInt32BE(digest.readUInt8(19) & 0xf) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** The codes just before and after count too: typing takes time, and clocks differ. */
export const isOneTimeCode = (secret: string, code: string, now: number) =>
  [-period, 0, period].some(shift => oneTimeCode(secret, now + shift) === code);
