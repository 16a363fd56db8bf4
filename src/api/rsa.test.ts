/*
 * Checks both directions of the RSA helpers against Node's own crypto, which plays the backend.
 * One fresh key pair serves as the platform's and the client's, so the test can open what
 * `rsaEncrypt` makes and write what `decryptWithPrivateKey` reads.
 */
import { constants, generateKeyPairSync, privateDecrypt, publicEncrypt } from 'node:crypto';
import { decryptWithPrivateKey, rsaEncrypt } from './rsa';

/**
 * 1024 bits make blocks of 128 bytes, of which the padding takes at least 11: that leaves 117.
 */
const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const mockKeys: Record<string, string> = {
  PLATFORM_PUBLIC_KEY: publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
  CLIENT_PRIVATE_KEY: privateKey.export({ type: 'pkcs8', format: 'der' }).toString('base64'),
};
// Jest lifts this call above the imports; `mockKeys` is read only when a key is first needed, by
// which time it is filled.
jest.mock('@/platform/settings', () => ({ setting: (name: string) => mockKeys[name] ?? '' }));

// As on phones.
globalThis.self ??= globalThis as typeof self;

/** The whole padded block, since some versions of Node refuse to take this padding off. */
const block = (ciphertext: string) =>
  privateDecrypt({ key: privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(ciphertext, 'base64'));

test('what the platform reads is what was encrypted, never twice the same', () => {
  const [first, second] = [rsaEncrypt('MU15442499979685'), rsaEncrypt('MU15442499979685')];
  expect(first).not.toBe(second);
  for (const text of [first, second]) expect(block(text).toString().endsWith('\0MU15442499979685')).toBe(true);
});

test('117 bytes fit, 118 do not', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(
    block(rsaEncrypt('房'.repeat(39)))
      .toString()
      .endsWith('房'.repeat(39)),
  ).toBe(true);
  // 房 takes three bytes, so 40 of them make 120 although a count of letters would let them pass.
  for (const longer of ['x'.repeat(118), '房'.repeat(40)]) expect(rsaEncrypt(longer)).toBe('');
});

test('the client reads what was encrypted for it and nothing else', () => {
  const sent = publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from('密码 123'));
  expect(decryptWithPrivateKey(sent.toString('base64'))).toBe('密码 123');
  expect(decryptWithPrivateKey('bm90aGluZw==')).toBe('');
});
