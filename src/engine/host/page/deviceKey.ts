const DATABASE = 'welk';
const STORE = 'keys';
const KEY = 'password';

/** Made on first use; scripts can use it, but not read it. */
export async function deviceKey(): Promise<CryptoKey | null> {
  if (!globalThis.indexedDB || !globalThis.crypto?.subtle) return null;
  try {
    const opening = indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    const database = await settled(opening);
    const store = () => database.transaction(STORE, 'readwrite').objectStore(STORE);
    const known = (await settled(store().get(KEY))) as CryptoKey | undefined;
    if (known) return known;
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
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
