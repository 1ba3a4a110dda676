import { host, localStore } from '#engine';

const PREFIX = 'welk.secret.';
const CIPHER = 'AES-GCM';

/** Keeps passwords sealed by a key that never leaves the device's own store. Where there is none, nothing is kept. */
export class SecretStore {
  async save(name: string, secret: string): Promise<void> {
    const key = await host.deviceKey();
    if (!key) return;
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const sealed = await crypto.subtle.encrypt({ name: CIPHER, iv }, key, new TextEncoder().encode(secret));
    localStore.setJSON(PREFIX + name, { iv: [...iv], sealed: [...new Uint8Array(sealed)] });
  }

  /** '' when it isn't known. */
  async read(name: string): Promise<string> {
    const kept = localStore.getJSON(PREFIX + name) as { iv: number[]; sealed: number[] } | null;
    const key = kept && (await host.deviceKey());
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
