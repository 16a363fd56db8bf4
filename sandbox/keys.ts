import {
  constants,
  createHmac,
  createPrivateKey,
  createPublicKey,
  generateKeyPairSync,
  privateDecrypt,
  publicEncrypt,
  randomBytes,
} from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** As the client's settings carry them: Base64 of SPKI and PKCS#8. */
interface Pair {
  publicKey: string;
  privateKey: string;
}

interface Keys {
  platform: Pair;
  client: Pair;
  /** Signs what the sandbox hands out and takes back: sign-in tokens, upload policies. */
  secret: string;
}

const folder = join(__dirname, '.state');
const file = join(folder, 'keys.json');

/** Made at the first start on this machine and kept, so that a sign-in outlives a restart. */
export const keys: Keys = existsSync(file) ? read() : make();

function read(): Keys {
  return JSON.parse(readFileSync(file, 'utf8'));
}

function make(): Keys {
  mkdirSync(folder, { recursive: true });
  const draft = `${file}.${randomBytes(6).toString('hex')}`;
  const made: Keys = { platform: pair(), client: pair(), secret: randomBytes(32).toString('hex') };
  writeFileSync(draft, JSON.stringify(made), { mode: 0o600 });
  try {
    linkSync(draft, file);
  } catch {
    // Another sandbox that started at the same moment was first: its keys hold.
  }
  rmSync(draft);
  return read();
}

function pair(): Pair {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  return {
    publicKey: publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
    privateKey: privateKey.export({ type: 'pkcs8', format: 'der' }).toString('base64'),
  };
}

export const platformKey = createPrivateKey({
  key: Buffer.from(keys.platform.privateKey, 'base64'),
  format: 'der',
  type: 'pkcs8',
});

/** What the client encrypted for the platform; undefined when it isn't that. */
export function decrypt(ciphertext: string): string | undefined {
  try {
    // Some Node versions refuse to remove this padding themselves.
    const block = privateDecrypt(
      { key: platformKey, padding: constants.RSA_NO_PADDING },
      Buffer.from(ciphertext, 'base64'),
    );
    const end = block.indexOf(0, 2);
    return block[0] === 0 && block[1] === 2 && end >= 10 ? block.subarray(end + 1).toString() : undefined;
  } catch {
    return undefined;
  }
}

/** Encrypts a text so that only the client can read it. */
export function encryptForClient(text: string): string {
  const key = createPublicKey({ key: Buffer.from(keys.client.publicKey, 'base64'), format: 'der', type: 'spki' });
  return publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');
}

export const sign = (text: string) => createHmac('sha1', keys.secret).update(text).digest('base64');
