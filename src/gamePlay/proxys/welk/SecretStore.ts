import { localStore } from '#engine';

const DATABASE = 'welk';
const STORE = 'keys';
const KEY = 'password';
const PREFIX = 'welk.secret.';
const CIPHER = 'AES-GCM';

/** Keeps passwords sealed by a key that never leaves the device's own store. Where there is none, nothing is kept. */
export class SecretStore {
  async save(name: string, secret: string): Promise<void> {
    const key = await deviceKey();
    if (!key) return;
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const sealed = await crypto.subtle.encrypt({ name: CIPHER, iv }, key, new TextEncoder().encode(secret));
    localStore.setJSON(PREFIX + name, { iv: [...iv], sealed: [...new Uint8Array(sealed)] });
  }

  /** '' when it isn't known. */
  async read(name: string): Promise<string> {
    const kept = localStore.getJSON(PREFIX + name) as { iv: number[]; sealed: number[] } | null;
    const key = kept && (await deviceKey());
    if (!key) return '';
    try {
      const iv = new Uint8Array(kept.iv);
      const opened = await crypto.subtle.decrypt({ name: CIPHER, iv }, key, new Uint8Array(kept.sealed));
      return new TextDecoder().decode(opened);
    } catch {
      // Sealed by a key that is gone.
      this.remove(name);
      return '';
    }
  }

  remove(name: string): void {
    localStore.remove(PREFIX + name);
  }
}

/** Made on first use; scripts can use it, but not read it. */
async function deviceKey(): Promise<CryptoKey | null> {
  if (!globalThis.indexedDB || !globalThis.crypto?.subtle) return null;
  try {
    const opening = indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    const database = await settled(opening);
    const store = () => database.transaction(STORE, 'readwrite').objectStore(STORE);
    const known = (await settled(store().get(KEY))) as CryptoKey | undefined;
    if (known) return known;
    const key = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
    await settled(store().put(key, KEY));
    return key;
  } catch {
    return null;
  }
}

const settled = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((done, fail) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => fail(request.error);
  });
